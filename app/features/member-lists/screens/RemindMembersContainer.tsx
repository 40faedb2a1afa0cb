/*
 * Shows the reminder list of one set of filters under the title that the caller chose. Filters,
 * page and title all come from the route, and the card gets them unchanged.
 */
import { Screen } from '@/components/layout/Screen';
import { useScreenTag } from '@/core/analytics';
import type { ScreenProps } from '@/core/navigation/navigation';

import { ReminderListCard } from '../components/ReminderListCard';
import { MEMBER_LISTS } from '../test-ids';

export default function RemindMembersContainer({ route }: ScreenProps<'RemindMembersList'>) {
  const { navigationTitle, page, paramsData } = route.params;
  useScreenTag('Not Submit Member List');
  return (
    <Screen title={navigationTitle}>
      <ReminderListCard params={paramsData} page={page} ids={MEMBER_LISTS.REMIND_MEMBERS_VIEW} />
    </Screen>
  );
}
