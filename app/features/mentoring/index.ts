import type { Feature } from '@/core/feature';

import * as actions from './actions';
import { coachingAndMentoringReducer } from './reducer';
import type { AttendingRoutes } from './routes';

export const mentoring: Feature<AttendingRoutes> = {
  actions,
  reducers: { coachingAndMentoringReducer },
  screens: {
    MentoringDashboardContainer: {},
    SessionSearchContainer: {},
    SearchForSessionContainer: {},
    SearchForMentorContainer: {},
    SessionDetailsContainer: {},
    SessionAttendeesContainer: {},
    StudentProfileContainer: {},
    StudentViewMentorProfile: {},
  },
  contents: () => import('./contents'),
};
