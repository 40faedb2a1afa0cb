/*
 * Registers the actions and route names at once, and leaves sagas and screens to an import on
 * demand.
 */
import type { Feature } from '@/core/store/feature';

import * as actions from './actions';
import type { MemberListsRoutes } from './routes';

export const memberLists: Feature<MemberListsRoutes> = {
  actions,
  screens: {
    SearchMembersList: {},
    SearchMembersTabs: {},
    RemindMembersList: {},
    RemindMembersTabs: {},
  },
  contents: () => import('./contents'),
};
