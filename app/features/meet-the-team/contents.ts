/*
 * Bundles what the feature needs once it is in use: its sagas and the components of its two
 * screens. `index.ts` imports it on demand.
 */
import type { Contents } from '@/core/store/feature';

import type { MeetTheTeamRoutes } from './routes';
import { meetTeamSagas } from './sagas';
import MeetTheTeamContainer from './screens/MeetTheTeamContainer';
import MemberListContainer from './screens/MemberListContainer';

const contents: Contents<MeetTheTeamRoutes> = {
  workers: meetTeamSagas,
  screens: {
    MeetTheTeamContainer: () => MeetTheTeamContainer,
    MemberListContainer: () => MemberListContainer,
  },
};

export default contents;
