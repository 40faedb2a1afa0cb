/*
 * Shows the members of one unit or support team. The route parameters go to `MemberCard`
 * unchanged, so `isOrganization` travels with the item. The screen tag is the same as on the team
 * page.
 */
import { Screen } from '@/components/layout/Screen';
import { ScrollPage } from '@/components/layout/ScrollPage';
import { useScreenTag } from '@/core/analytics';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useTexts } from '@/i18n';

import { MemberCard } from '../components/MemberCard';

export default function MemberListContainer({ route }: ScreenProps<'MemberListContainer'>) {
  const t = useTexts();
  useScreenTag('Meet The Team');
  return (
    <Screen title={t('meet_the_team.title')}>
      <ScrollPage>
        <MemberCard {...route.params} />
      </ScrollPage>
    </Screen>
  );
}
