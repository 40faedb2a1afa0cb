/*
 * Joins the feature's actions, its reducer and its three screens into one `Feature` object; the
 * contents come by a dynamic import.
 */
import type { Feature } from '@/core/store/feature';

import * as actions from './actions';
import { familyCovidInfoReducer } from './reducer';
import type { FamilyCovidRoutes } from './routes';

export const familyCovid: Feature<FamilyCovidRoutes> = {
  actions,
  reducers: { familyCovidInfoReducer },
  screens: {
    FamilyCovidInformation: {},
    DetailedConditionsContainer: {},
    FamilyCovidInformationChangeToNegative: {},
  },
  contents: () => import('./contents'),
};
