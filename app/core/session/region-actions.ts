/*
 * Declares the actions for loading regions level by level. Provinces reach the store through
 * setProvinceList, while each level below is asked for by its parent's id and answered through the
 * callback in the action.
 */
import { createAction } from '@reduxjs/toolkit';

import type { Envelope } from '../backend/api';

export interface Region {
  id: string;
  name: string;
}

type RegionCallback = (reply: Envelope<Region[]>) => void;

export const getProvinceList = createAction('GET_PROVINCE_LIST');
export const setProvinceList = createAction<Region[]>('SET_PROVINCE_LIST');
export const getCityList = createAction<{ provinceId: string; callback: RegionCallback }>(
  'GET_CITY_LIST',
);
export const getDistrictList = createAction<{ cityId: string; callback: RegionCallback }>(
  'GET_DISTRICT_LIST',
);
export const getSubdistrictList = createAction<{ districtId: string; callback: RegionCallback }>(
  'GET_SUBDISTRICT_LIST',
);
