/*
 * Edits one outside guest of a booking. The card holds no copy of the guest: the fields show
 * `item`, and each change goes to the parent as a complete new guest. Whether the address is wrong
 * is stored in the guest itself, so that it outlives the card and the mark can be restored when
 * the card is mounted again.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { CustomTextInput, type Checked } from '@/components/fields/CustomTextInput';
import { Field } from '@/components/fields/Field';
import { Card } from '@/components/layout/Card';
import { CardTitle } from '@/components/text/CardTitle';
import { Colors, Images } from '@/core/theme';
import { regexEmail, regexNoEmptyString, regexTelephone, validateEmail } from '@/core/validations';
import { useTexts } from '@/i18n';

import type { Guest } from '../guests';

interface Props {
  item: Guest;
  /** Starts at 1. */
  number: number;
  /** Just added by the user: its first field takes the focus. */
  isNew?: boolean;
  /**
   * Receives the whole guest with one field replaced, not just the change. The e-mail field also
   * renews `hasWrongEmail` in the same step, so address and flag cannot drift apart.
   */
  onEdit: (guest: Guest) => void;
  onDelete: () => void;
}

export function ExternalUserCard({ item, number, isNew, onEdit, onDelete }: Props) {
  const t = useTexts();
  // Gives access to the check of the e-mail field, which is needed once without any typing.
  const email = useRef<Checked>(null);
  // The guests are kept while the user changes the time. A wrong address is marked again afterwards.
  const showMark = useEffectEvent(() => item.hasWrongEmail && email.current?.checkValidation());
  // Runs once, when the card appears. As an effect event, `showMark` can read `item` without being
  // a dependency, so typing does not set it off again. `void` keeps its result from being
  // returned, since React takes what an effect returns for a cleanup function.
  useEffect(() => void showMark(), []);
  // The number also goes into the label of the delete button, so that screen readers can tell the
  // buttons of several guests apart.
  const title = `${t('meeting_rooms.external_users.participants')} ${number}`;
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <CardTitle>{title}</CardTitle>
        <IconButton
          label={`${t('general.remove')} ${title}`}
          icon={Images.icons.general.ic_trash}
          color={Colors.ERROR_RED_COLOR}
          onPress={onDelete}
        />
      </View>
      <Field label={t('meeting_rooms.external_users.name')} required>
        <CustomTextInput
          autoFocus={isNew}
          value={item.name}
          onChangeText={(name) => onEdit({ ...item, name })}
          placeholder={t('meeting_rooms.external_users.name_placeholder')}
          regexExpression={regexNoEmptyString}
        />
      </Field>
      <Field label={t('meeting_rooms.external_users.email')} required>
        <CustomTextInput
          ref={email}
          value={item.email}
          onChangeText={(text) =>
            onEdit({ ...item, email: text, hasWrongEmail: !validateEmail(text) })
          }
          placeholder={t('meeting_rooms.external_users.email_placeholder')}
          keyboardType="email-address"
          autoCapitalize="none"
          regexExpression={regexEmail}
          errorMessage={t('meeting_rooms.external_users.email_validation')}
        />
      </Field>
      <Field label={t('meeting_rooms.external_users.phoneNo')}>
        <CustomTextInput
          value={item.phoneNumber}
          onChangeText={(phoneNumber) => onEdit({ ...item, phoneNumber })}
          placeholder={t('meeting_rooms.external_users.phone_placeholder')}
          keyboardType="phone-pad"
          regexExpression={regexTelephone}
          errorMessage={t('meeting_rooms.external_users.mobile_validation')}
        />
      </Field>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
