import { useEffect } from 'react';
import { useDispatch } from 'react-redux';

import { useList, useRecord } from '@/core/loading/loaded';
import { useProgress } from '@/core/loading/progress';
import { getProvinceList, type Region } from '@/core/session/region-actions';
import { useSelector } from '@/core/store/state';

import {
  getERTRelationshipsList,
  getWFHLocationDetails,
  getWFHLocationList,
  requestRegions,
} from './actions';
import { homePlaceDraftOf } from './home-place';
import { together } from './together';

/** No reload: the user's input must survive a visit to another screen. */
const kept = { reload: 'never' } as const;

/** Home has already loaded the provinces, unless that failed. */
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

const useRegions = (level: 'city' | 'district' | 'sub-district', within?: string) =>
  useList(requestRegions, within ? { level, within } : false, kept);

/** The choices at each level, within the regions chosen so far. */
export const useRegionLists = ([province, city, district]: Region[]) => [
  useProvinces(),
  useRegions('city', province?.id),
  useRegions('district', city?.id),
  useRegions('sub-district', district?.id),
];

/** The stored place with the choices of its form. The lists of regions load later: the place has their names. */
export function useHomePlace() {
  const place = useRecord(getWFHLocationDetails, {}, kept);
  const places = useList(getWFHLocationList, {}, kept);
  const relations = useList(getERTRelationshipsList, {}, kept);
  return together([place, places, relations], () => {
    const choices = { places: places.rows ?? [], relations: relations.rows ?? [] };
    return { choices, draft: homePlaceDraftOf(place.value ?? {}, choices) };
  });
}
