/*
 * Puts the searchable member list inside contract tabs. The route's filters reach the card by way
 * of the tabs, which pass their own filters to the render function, so the card must not read the
 * route's directly.
 */
import { Screen } from '@/components/layout/Screen';
import { useScreenTag } from '@/core/analytics';
import type { ScreenProps } from '@/core/navigation/navigation';

import { ContractTabs } from '../components/ContractTabs';
import { SearchListCard } from '../components/SearchListCard';
import { MEMBER_LISTS } from '../test-ids';

export default function SearchMembersTabsContainer({ route }: ScreenProps<'SearchMembersTabs'>) {
  const { navigationTitle, paramsData } = route.params;
  useScreenTag('Members List Searchable Tab View');
  return (
    <Screen title={navigationTitle}>
      <ContractTabs paramsData={paramsData}>
        {(params) => <SearchListCard params={params} ids={MEMBER_LISTS.SEARCH_MEMBERS_TAB_VIEW} />}
      </ContractTabs>
    </Screen>
  );
}
