/*
 * Bundles the sagas and screens of the member lists as a default export, which `index.ts` loads
 * with a dynamic import.
 */
import type { Contents } from '@/core/store/feature';

import type { MemberListsRoutes } from './routes';
import { memberListsSagas } from './sagas';
import RemindMembersContainer from './screens/RemindMembersContainer';
import RemindMembersTabsContainer from './screens/RemindMembersTabsContainer';
import SearchMembersContainer from './screens/SearchMembersContainer';
import SearchMembersTabsContainer from './screens/SearchMembersTabsContainer';

const contents: Contents<MemberListsRoutes> = {
  workers: memberListsSagas,
  screens: {
    // Each key has to be a route of `MemberListsRoutes`, and each value is a function that returns
    // the component.
    SearchMembersList: () => SearchMembersContainer,
    SearchMembersTabs: () => SearchMembersTabsContainer,
    RemindMembersList: () => RemindMembersContainer,
    RemindMembersTabs: () => RemindMembersTabsContainer,
  },
};

export default contents;
