/*
 * Converts the home place between the backend's record and the form. `homePlaceDraftOf` builds the
 * form's values from whatever is stored, `problemsOf` names what is still missing, and `recordOf`
 * makes the complete record to send. The four regions keep a fixed order throughout, since the
 * functions tell them apart by position alone.
 */
import type { Region } from '@/core/session/region-actions';

import { byCode } from './by-code';
import type { AppValue, WFHLocationDetails } from './types';

/** The code for a place that the user types. */
export const OTHERS = 'OTHERS';

export interface HomePlaceDraft {
  /** The code of a place of the list, or "OTHERS". */
  place?: string;
  others: string;
  address: string;
  /** Province, city, district and sub-district. A region without an id has not been chosen. */
  regions: Region[];
  contactName: string;
  contactPhone: string;
  relation?: AppValue;
}

export interface HomePlaceChoices {
  places: AppValue[];
  relations: AppValue[];
}

/** Without "Other", which the form adds at the end. */
export const shownPlaces = (places: AppValue[]) => {
  // Places without an order number go last and keep their order among themselves. `filter` has
  // already made a new array, so sorting leaves the caller's list as it was.
  const orderOf = ({ oderNo = Number.MAX_SAFE_INTEGER }: AppValue) => oderNo;
  return places.filter(({ code }) => code !== OTHERS).sort((a, b) => orderOf(a) - orderOf(b));
};

export function homePlaceDraftOf(
  stored: Partial<WFHLocationDetails>,
  { places, relations }: HomePlaceChoices,
): HomePlaceDraft {
  const region = (id = '', name = '') => ({ id, name });
  // The draft takes the code as the list spells it, so a stored "kos" becomes "KOS". A code that
  // is not in the list leaves the place unchosen, except "OTHERS", which is valid even without an
  // entry.
  const place = places.find(byCode(stored.locationCode));
  return {
    place: place?.code ?? (stored.locationCode === OTHERS ? OTHERS : undefined),
    others: stored.others ?? '',
    address: stored.address ?? '',
    regions: [
      region(stored.provinceID, stored.provinceName),
      region(stored.cityID, stored.cityName),
      region(stored.districtID, stored.districtName),
      // The backend does not store its name.
      region(stored.subDistrictID),
    ],
    contactName: stored.contactName ?? '',
    contactPhone: stored.contactPhone ?? '',
    relation: relations.find(byCode(stored.contactRelationCode)),
  };
}

export type Problem =
  | 'place'
  | 'others'
  | 'address'
  | 'province'
  | 'city'
  | 'district'
  | 'subDistrict'
  | 'contactPhone'
  | 'contactName'
  | 'relation';

/** The missing fields, in the order of the form. */
export function problemsOf(draft: HomePlaceDraft): Problem[] {
  const [province, city, district, subDistrict] = draft.regions;
  // Each pair holds a field and whether it is missing. `others` counts only while "OTHERS" is
  // chosen: with the place "KOS" it may be empty.
  const problems: [Problem, boolean][] = [
    ['place', !draft.place],
    ['others', draft.place === OTHERS && !draft.others.trim()],
    ['address', !draft.address],
    ['province', !province?.id],
    ['city', !city?.id],
    ['district', !district?.id],
    ['subDistrict', !subDistrict?.id],
    ['contactPhone', !draft.contactPhone],
    ['contactName', !draft.contactName],
    ['relation', !draft.relation],
  ];
  return problems.filter(([, isThere]) => isThere).map(([name]) => name);
}

/**
 * Expects four regions in the draft, as `homePlaceDraftOf` makes them. Text typed for "OTHERS" is
 * dropped when another place is chosen, so no outdated description is stored.
 */
export function recordOf(draft: HomePlaceDraft, { places }: HomePlaceChoices): WFHLocationDetails {
  const { place = '', regions, relation } = draft;
  const [province, city, district, subDistrict] = regions;
  // May find nothing for "OTHERS"; the two location names are then sent empty.
  const entry = places.find(({ code }) => code === place);
  return {
    address: draft.address,
    provinceID: province.id,
    provinceName: province.name,
    cityID: city.id,
    cityName: city.name,
    districtID: district.id,
    districtName: district.name,
    subDistrictID: subDistrict.id,
    locationCode: place,
    locationNameEN: entry?.descriptionEN ?? '',
    locationNameID: entry?.descriptionID ?? '',
    others: draft.place === OTHERS ? draft.others : '',
    contactName: draft.contactName,
    contactPhone: draft.contactPhone,
    contactRelationCode: relation?.code ?? '',
    contactRelationNameEN: relation?.descriptionEN ?? '',
    contactRelationNameID: relation?.descriptionID ?? '',
  };
}
