/*
 * Registers the outlet visits: actions, reducer and the names of screens and sheet are at hand
 * from the start, while components and sagas wait behind `contents`.
 */
import type { Feature } from '@/core/store/feature';

import * as actions from './actions';
import { roviaReducer } from './reducer';
import type { OutletVisitsRoutes } from './routes';

export const outletVisits: Feature<OutletVisitsRoutes> = {
  actions,
  reducers: { roviaReducer },
  screens: {
    RoviaLandingPage: {},
    RoviaContainer: {},
    CreateAndChangeScheduleContainer: {},
    RoviaDetailBookedContainer: {},
  },
  sheets: ['MULTILINE_TEXT_PICKER'],
  contents: () => import('./contents'),
};
