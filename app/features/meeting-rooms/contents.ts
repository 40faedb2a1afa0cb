/*
 * Gathers what the meeting room feature contributes to the app: its sagas and its screens, in one
 * object that is the default export. The screens are imported at the top, so loading this module
 * loads them and the sagas as well.
 */
import type { Contents } from '@/core/store/feature';

import type { MeetingRoomRoutes } from './routes';
import { meetingRoomSagas } from './sagas';
import ExternalUsersContainer from './screens/ExternalUsersContainer';
import MeetingDetailsContainer from './screens/MeetingDetailsContainer';
import MeetingRoomDetailContainer from './screens/MeetingRoomDetailContainer';
import MeetingRoomEditContainer from './screens/MeetingRoomEditContainer';
import MeetingRoomListContainer from './screens/MeetingRoomListContainer';
import MeetingRoomMakeReservationContainer from './screens/MeetingRoomMakeReservationContainer';
import MeetingRoomSearchContainer from './screens/MeetingRoomSearchContainer';
import MeetingRoomSearchResultsContainer from './screens/MeetingRoomSearchResultsContainer';

/**
 * The type parameter ties this object to the feature's routes, so a new screen belongs both here
 * and in `MeetingRoomRoutes`.
 */
const contents: Contents<MeetingRoomRoutes> = {
  workers: meetingRoomSagas,
  screens: {
    // Each key is the name by which the screen is opened, as in `app.open({ name:
    // 'MeetingRoomListContainer' })` in the tests. The value is a function that returns the
    // component, not the component itself.
    MeetingRoomListContainer: () => MeetingRoomListContainer,
    MeetingRoomSearchContainer: () => MeetingRoomSearchContainer,
    MeetingRoomSearchResultsContainer: () => MeetingRoomSearchResultsContainer,
    MeetingRoomDetailContainer: () => MeetingRoomDetailContainer,
    MeetingRoomMakeReservationContainer: () => MeetingRoomMakeReservationContainer,
    MeetingDetailsContainer: () => MeetingDetailsContainer,
    MeetingRoomEditContainer: () => MeetingRoomEditContainer,
    ExternalUsersContainer: () => ExternalUsersContainer,
  },
};

export default contents;
