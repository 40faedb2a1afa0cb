/*
 * Shows the user's own card, followed by the organization and the support teams. The user comes
 * from `useShownUser`, and the layer decides whether the team cards exist at all.
 */
import { StyleSheet } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Screen } from '@/components/layout/Screen';
import { ScrollPage } from '@/components/layout/ScrollPage';
import { UserPhoto } from '@/components/pictures/UserPhoto';
import { Caption, Subtitle } from '@/components/text/Typography';
import { useScreenTag } from '@/core/analytics';
import { useShownUser } from '@/core/session/use-shown-user';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import { OrganizationCard } from '../components/OrganizationCard';
import { SupportTeamsCard } from '../components/SupportTeamsCard';

export default function MeetTheTeamContainer() {
  const t = useTexts();
  const user = useShownUser();
  useScreenTag('Meet The Team');
  // The team cards are not mounted for Layer 0, so `SupportTeamsCard` does not ask for its list
  // there either. The `!!` before the optional texts matters: an empty string would otherwise be
  // rendered itself, and React Native allows text only inside a text component. A missing id
  // becomes an empty one for the photo.
  return (
    <Screen title={t('meet_the_team.title')}>
      <ScrollPage>
        <Card style={styles.user}>
          <UserPhoto id={user.id ?? ''} name={user.name} size={100} />
          <Subtitle weight="bold" align="center" numberOfLines={3} style={styles.name}>
            {user.name}
          </Subtitle>
          {!!user.email && <Caption color={Colors.TEXT_ASH}>{user.email}</Caption>}
          {!!user.mobilePhone && <Caption color={Colors.TEXT_ASH}>{user.mobilePhone}</Caption>}
          {!!user.title && (
            <Caption weight="bold" align="center">
              {user.title}
            </Caption>
          )}
        </Card>
        {user.layer !== 'Layer 0' && (
          <>
            <OrganizationCard layer={user.layer} />
            <SupportTeamsCard />
          </>
        )}
      </ScrollPage>
    </Screen>
  );
}

const styles = StyleSheet.create({
  user: { alignItems: 'center', gap: 4 },
  name: { marginTop: 8 },
});
