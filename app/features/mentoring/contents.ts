/*
 * Gathers the heavy part of the feature, its sagas and its screens, in one object. `index.ts`
 * reaches it through a dynamic import, so importing the feature entry does not yet run these
 * modules.
 */
import type { Contents } from '@/core/store/feature';

import { attendingSagas } from './attending-sagas';
import { mentorSagas } from './mentor-sagas';
import type { MentoringRoutes } from './routes';
import CreateSessionContainer from './screens/CreateSessionContainer';
import CreateUpdateMentorProfileContainer from './screens/CreateUpdateMentorProfileContainer';
import MentoringDashboardContainer from './screens/MentoringDashboardContainer';
import MentorProfileContainer from './screens/MentorProfileContainer';
import MentorProgramContainer from './screens/MentorProgramContainer';
import SearchForMentorContainer from './screens/SearchForMentorContainer';
import SearchForSessionContainer from './screens/SearchForSessionContainer';
import SessionAttendeesContainer from './screens/SessionAttendeesContainer';
import SessionDetailsContainer from './screens/SessionDetailsContainer';
import SessionSearchContainer from './screens/SessionSearchContainer';
import StudentProfileContainer from './screens/StudentProfileContainer';
import StudentViewMentorProfile from './screens/StudentViewMentorProfile';

/**
 * The screen names are the same as in `index.ts`, so a screen that is added or renamed has to
 * change in both. The two saga lists are joined into one flat array.
 */
const contents: Contents<MentoringRoutes> = {
  workers: [...attendingSagas, ...mentorSagas],
  screens: {
    // Each entry is a function that returns the component. The imports above have already loaded
    // it, so the call has nothing to wait for.
    MentoringDashboardContainer: () => MentoringDashboardContainer,
    SessionSearchContainer: () => SessionSearchContainer,
    SearchForSessionContainer: () => SearchForSessionContainer,
    SearchForMentorContainer: () => SearchForMentorContainer,
    SessionDetailsContainer: () => SessionDetailsContainer,
    SessionAttendeesContainer: () => SessionAttendeesContainer,
    StudentProfileContainer: () => StudentProfileContainer,
    StudentViewMentorProfile: () => StudentViewMentorProfile,
    MentorProgramContainer: () => MentorProgramContainer,
    CreateUpdateMentorProfileContainer: () => CreateUpdateMentorProfileContainer,
    MentorProfileContainer: () => MentorProfileContainer,
    CreateSessionContainer: () => CreateSessionContainer,
  },
};

/**
 * The dynamic import resolves to the module object, which holds this under `default`.
 */
export default contents;
