/*
 * Describes the feature to the app, with sagas and screen components left to a dynamic import.
 */
import type { Feature } from '@/core/store/feature';

import * as actions from './actions';
import type { MeetTheTeamRoutes } from './routes';

export const meetTheTeam: Feature<MeetTheTeamRoutes> = {
  actions,
  screens: { MeetTheTeamContainer: {}, MemberListContainer: {} },
  contents: () => import('./contents'),
};
