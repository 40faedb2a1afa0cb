import type { Contents } from '@/core/feature';

import { attendingSagas } from './attending-sagas';
import { mentorSagas } from './mentor-sagas';
import type { AttendingRoutes } from './routes';
import MentoringDashboardContainer from './screens/MentoringDashboardContainer';
import SearchForMentorContainer from './screens/SearchForMentorContainer';
import SearchForSessionContainer from './screens/SearchForSessionContainer';
import SessionAttendeesContainer from './screens/SessionAttendeesContainer';
import SessionDetailsContainer from './screens/SessionDetailsContainer';
import SessionSearchContainer from './screens/SessionSearchContainer';
import StudentProfileContainer from './screens/StudentProfileContainer';
import StudentViewMentorProfile from './screens/StudentViewMentorProfile';

const contents: Contents<AttendingRoutes> = {
  workers: [...attendingSagas, ...mentorSagas],
  screens: {
    MentoringDashboardContainer: () => MentoringDashboardContainer,
    SessionSearchContainer: () => SessionSearchContainer,
    SearchForSessionContainer: () => SearchForSessionContainer,
    SearchForMentorContainer: () => SearchForMentorContainer,
    SessionDetailsContainer: () => SessionDetailsContainer,
    SessionAttendeesContainer: () => SessionAttendeesContainer,
    StudentProfileContainer: () => StudentProfileContainer,
    StudentViewMentorProfile: () => StudentViewMentorProfile,
  },
};

export default contents;
