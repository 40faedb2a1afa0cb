/*
 * Turns a member into a card that can be ticked, with buttons for e-mail and WhatsApp. It keeps no
 * state: ticks and presses go up to the list through callbacks, and the member or its contact data
 * is bound here. A button appears only if the member has the address or number for it, so a member
 * with neither can still be ticked.
 */
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { Colors, Images } from '@/core/theme';

import { MISSING, nameOf } from '../member-details';
import type { MemberListEntry } from '../types';
import { MemberDetailsCard } from './MemberDetailsCard';

interface Props {
  member: MemberListEntry;
  /**
   * Adds a second line with the division, or "N/A" if there is none.
   */
  showsDivision: boolean;
  isSelected: boolean;
  onSelectionChange: (member: MemberListEntry) => void;
  onMail: (member: MemberListEntry) => void;
  onWhatsApp: (userID: string, mobilePhone: string) => void;
  testID: string;
}

export function MemberToRemind({ member, showsDivision, testID, ...props }: Props) {
  const { userID, email, mobilePhone, division } = member;
  const name = nameOf(member);
  // A long address wraps before the "@".
  const address = email?.replace('@', '\u200b@') || MISSING;
  // Shared by both buttons, which therefore have the same test ID and differ by label.
  const button = { color: Colors.PRIMARY_COLOR, testID: `${testID}.ACTION` };
  return (
    <MemberDetailsCard
      name={name}
      details={showsDivision ? [address, division || MISSING] : [address]}
      isSelected={props.isSelected}
      onSelectionChange={() => props.onSelectionChange(member)}
      cardTestID={testID}
    >
      <View style={styles.buttons}>
        {!!email && (
          <IconButton
            {...button}
            label={`E-mail ${name}`}
            icon={Images.share.mail_outline}
            onPress={() => props.onMail(member)}
          />
        )}
        {!!mobilePhone && (
          <IconButton
            {...button}
            label={`WhatsApp ${name}`}
            icon={Images.share.whatsapp_outline}
            onPress={() => props.onWhatsApp(userID, mobilePhone)}
          />
        )}
      </View>
    </MemberDetailsCard>
  );
}

const styles = StyleSheet.create({ buttons: { flexDirection: 'row', gap: 8 } });
