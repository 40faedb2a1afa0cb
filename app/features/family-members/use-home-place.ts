import { useEffect } from 'react';
import { useDispatch } from 'react-redux';

import { useList, useRecord } from '@/core/loaded';
import { useProgress } from '@/core/progress';
import { getProvinceList } from '@/core/region-actions';
import { useSelector } from '@/core/state';

import {
  getERTRelationshipsList,
  getWFHLocationDetails,
  getWFHLocationList,
  requestRegions,
} from './actions';
import { homePlaceDraftOf } from './home-place';
import { together } from './together';

/** What the user types must outlive a visit to the pages above. */
const kept = { reload: 'never' } as const;

/** The provinces, which home has loaded already, unless that failed. */
function useProvinces() {
  const dispatch = useDispatch();
  const provinces = useSelector((state) => state.appReducer.provinceList);
  const progress = useProgress(getProvinceList);
  const isMissing = provinces.length === 0;
  useEffect(() => {
    if (isMissing) dispatch(getProvinceList());
  }, [isMissing, dispatch]);
  return {
    rows: isMissing ? undefined : provinces,
    progress,
    onReload: () => dispatch(getProvinceList()),
  };
}

export const useRegions = (
  level: 'city' | 'district' | 'sub-district',
  within: string | undefined,
) => useList(requestRegions, within ? { level, within } : false, kept);

/** The stored place with all that its form offers. It is written whole, so that nothing may be missing. */
export function useHomePlace() {
  const place = useRecord(getWFHLocationDetails, {}, kept);
  const places = useList(getWFHLocationList, {}, kept);
  const relations = useList(getERTRelationshipsList, {}, kept);
  const provinces = useProvinces();
  const cities = useRegions('city', place.value?.provinceID);
  const districts = useRegions('district', place.value?.cityID);
  const subDistricts = useRegions('sub-district', place.value?.districtID);
  const regions = [provinces, cities, districts, subDistricts];

  return together([place, places, relations, ...regions], () => {
    const choices = { places: places.rows ?? [], relations: relations.rows ?? [] };
    const offered = regions.map(({ rows = [] }) => rows);
    return {
      choices,
      provinces: provinces.rows ?? [],
      draft: homePlaceDraftOf(place.value ?? {}, choices, offered),
    };
  });
}
