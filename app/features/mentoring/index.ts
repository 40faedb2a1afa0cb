/*
 * Describes the feature to the app: its actions, its screen names and a way to load the rest.
 */
import type { Feature } from '@/core/store/feature';

import * as actions from './actions';
import type { MentoringRoutes } from './routes';

export const mentoring: Feature<MentoringRoutes> = {
  actions,
  screens: {
    MentoringDashboardContainer: {},
    SessionSearchContainer: {},
    SearchForSessionContainer: {},
    SearchForMentorContainer: {},
    SessionDetailsContainer: {},
    SessionAttendeesContainer: {},
    StudentProfileContainer: {},
    StudentViewMentorProfile: {},
    MentorProgramContainer: {},
    CreateUpdateMentorProfileContainer: {},
    MentorProfileContainer: {},
    CreateSessionContainer: {},
  },
  // Must stay a dynamic import. A static one would load the screens and sagas along with this
  // module.
  contents: () => import('./contents'),
};
