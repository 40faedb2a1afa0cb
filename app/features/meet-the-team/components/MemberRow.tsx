/*
 * Shows one team member with a tag and the buttons to mail, message or call them. A button gets a
 * handler only if the member's flag allows it and the address or number exists; the handlers go
 * through `useContacting` with the team's id.
 */
import { StyleSheet, View } from 'react-native';

import { ContactButtons } from '@/components/buttons/ContactButtons';
import { PersonRow } from '@/components/lists/PersonRow';
import { Tag } from '@/components/text/Tag';

import type { SupportTeamMember } from '../types';
import { useContacting } from '../use-contacting';

interface Props {
  teamId: string;
  member: SupportTeamMember;
  /** Shown in place of the member's title. */
  tag?: string;
}

/**
 * The title replaces only a tag that is undefined. An empty tag stays empty, and then none is
 * shown.
 */
export function MemberRow({ teamId, member, tag = member.title }: Props) {
  const { id, name, email, phones, showEmail, showWhatsApps, showPhone } = member;
  const { mail, reach } = useContacting(teamId);
  // The view around the tag stays even without one, as its flex keeps the buttons at the end of
  // the line.
  return (
    <View style={styles.member}>
      <PersonRow id={id} name={name} lines={[email, phones]} />
      <View style={styles.line}>
        <View style={styles.tag}>{!!tag && <Tag name={tag} />}</View>
        <ContactButtons
          mailFirst
          name={name}
          onMail={showEmail && email ? () => mail(id, email) : undefined}
          onWhatsApp={showWhatsApps && phones ? () => reach('WhatsApp', id, phones) : undefined}
          onCall={showPhone && phones ? () => reach('Call', id, phones) : undefined}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  member: { gap: 10 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  tag: { flex: 1 },
});
