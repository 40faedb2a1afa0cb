/*
 * Lists the members of one team, with its head in a card above them if there is one.
 * `isOrganization` tells which of two kinds of team was passed in. People of an organization unit
 * are first turned into the shape of support team members, so that MemberRow can show both kinds.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Divider } from '@/components/layout/Divider';
import { CardTitle } from '@/components/text/CardTitle';
import { useTexts } from '@/i18n';

import type { MeetTheTeamRoutes } from '../routes';
import type { OrganizationPerson, SupportTeamMember } from '../types';
import { MemberRow } from './MemberRow';

/** Members of the user's own unit can be written to, but not called. */
const reachable = ({ mobilePhone, ...person }: OrganizationPerson): SupportTeamMember => ({
  ...person,
  phones: mobilePhone,
  showEmail: true,
  showWhatsApps: true,
});

export function MemberCard(team: MeetTheTeamRoutes['MemberListContainer']) {
  const t = useTexts();
  const { id, name } = team.item;
  const head = team.isOrganization ? team.item.head : undefined;
  // Members of a support team already carry their own flags for mail, WhatsApp and calls, so they
  // pass through unchanged.
  const members = team.isOrganization ? team.item.members?.map(reachable) : team.item.members;
  // The head's row is tagged with the name of the unit instead of the person's title.
  return (
    <>
      {head && (
        <Card style={styles.card}>
          <CardTitle>
            {t(
              team.isOrganization && team.isDivision
                ? 'meet_the_team.head_of_devi'
                : 'meet_the_team.head_of_dep',
            )}
          </CardTitle>
          <MemberRow teamId={id} member={reachable(head)} tag={name} />
        </Card>
      )}
      <Card style={styles.card}>
        <CardTitle>{t('meet_the_team.team_member')}</CardTitle>
        {members?.map((member, at) => (
          <View key={member.id} style={styles.member}>
            {at > 0 && <Divider />}
            <MemberRow teamId={id} member={member} />
          </View>
        ))}
      </Card>
    </>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16 },
  member: { gap: 16 },
});
