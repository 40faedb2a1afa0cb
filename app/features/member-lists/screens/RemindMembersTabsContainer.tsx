/*
 * Puts the reminder list inside contract tabs. The route's filters go to the tabs, and the card
 * takes the filters that the tabs hand to the render function, not those of the route. Title and
 * page are the same for whatever tab is shown.
 */
import { Screen } from '@/components/layout/Screen';
import { useScreenTag } from '@/core/analytics';
import type { ScreenProps } from '@/core/navigation/navigation';

import { ContractTabs } from '../components/ContractTabs';
import { ReminderListCard } from '../components/ReminderListCard';
import { MEMBER_LISTS } from '../test-ids';

export default function RemindMembersTabsContainer({ route }: ScreenProps<'RemindMembersTabs'>) {
  const { navigationTitle, page, paramsData } = route.params;
  useScreenTag('Not Submit Members List Tab View');
  return (
    <Screen title={navigationTitle}>
      <ContractTabs paramsData={paramsData}>
        {(params) => (
          <ReminderListCard
            params={params}
            page={page}
            ids={MEMBER_LISTS.REMIND_MEMBERS_TAB_VIEW}
          />
        )}
      </ContractTabs>
    </Screen>
  );
}
