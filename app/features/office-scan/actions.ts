import { createAction } from '@reduxjs/toolkit';

import type { Position } from '@/platform/geolocation/types';

import type { BuildingLocation, BuildingRadius } from './api';
import type { ScanProblem } from './scan-alerts';

/** What decides whether the user is at the office whose code was scanned. */
export interface Place {
  building: BuildingLocation;
  limit: BuildingRadius;
  /** Missing when the phone could not tell where it is. */
  position?: Position;
}

/** Whether the user knows how to scan, and does not want to be told again. */
export const setRememberIntro = createAction<boolean>('SET_INTRO');
export const getBuildingRadius = createAction('GET_BUILDING_RADIUS');
export const setBuildingRadius = createAction<BuildingRadius>('SET_BUILDING_RADIUS');
export const getBuildingLocation = createAction<{
  /** Names the building. */
  data: string;
  locate: () => Promise<Position | undefined>;
  callback: (answer: Place | ScanProblem) => void;
}>('GET_BUILDING_LOCATION');
