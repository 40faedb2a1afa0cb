/*
 * Shows the fields for the emergency contact: phone, name and relationship. The values live in the
 * parent's draft; an edit goes up through `onEdit` and returns as a prop. The two text fields are
 * checked through `ref`, whereas the dropdown shows its error when `isMissing` says so. Each field
 * sits in a `CheckedPart`, which lets the form scroll to the first problem.
 */
import { useImperativeHandle, useRef, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { CustomDropdown } from '@/components/fields/CustomDropdown';
import { CustomTextInput, type Checked } from '@/components/fields/CustomTextInput';
import { Field } from '@/components/fields/Field';
import { Divider } from '@/components/layout/Divider';
import { Caption } from '@/components/text/Typography';
import { openURL } from '@/core/navigation/open-address';
import { Colors, Images } from '@/core/theme';
import { regexDigits, regexNoEmptyString, validateDigits } from '@/core/validations';
import { useServerText, useTexts } from '@/i18n';

import type { HomePlaceDraft, Problem } from '../home-place';
import type { AppValue } from '../types';
import { CheckedPart } from './CheckedPart';

interface Props {
  ref: Ref<Checked>;
  draft: HomePlaceDraft;
  relations: AppValue[];
  /**
   * Receives just the changed field, for example `{ contactName: "Ann" }`. The parent has to merge
   * it into the draft, or the other fields would be lost.
   */
  onEdit: (change: Partial<HomePlaceDraft>) => void;
  /**
   * Asked here for `relation` alone, since the text inputs handle their own error messages.
   */
  isMissing: (name: Problem) => boolean;
}

/**
 * `ref` arrives as an ordinary prop and is not attached to a view: it is filled with the handle
 * made below.
 */
export function EmergencyContactFields({ ref, draft, relations, onEdit, isMissing }: Props) {
  const { contactPhone, contactName, relation } = draft;
  const t = useTexts();
  const serverText = useServerText();
  const phone = useRef<Checked>(null);
  const name = useRef<Checked>(null);
  // Gives the parent one handle for both inputs and passes `force` on to the phone, then to the
  // name. An input that is not mounted is skipped. Without a dependency list the handle is made
  // anew at each render, but it reads the refs only when called.
  useImperativeHandle(ref, () => ({
    checkValidation: (force) =>
      [phone, name].forEach((field) => field.current?.checkValidation(force)),
  }));

  // The list and the chosen value take their text from here, so the two match. The choice itself
  // is handed on as the whole entry, so nothing has to be looked up by its text.
  const labelOf = (entry: AppValue) => serverText(entry, 'description');
  return (
    <>
      <Divider />
      <Caption weight="bold" color={Colors.PRIMARY_COLOR}>
        {t('FamilyMember.title_2')}
      </Caption>
      <CheckedPart name="contactPhone">
        <Field label={t('FamilyMember.emergency_person_phone')}>
          <View style={styles.phone}>
            <View style={styles.number}>
              <CustomTextInput
                ref={phone}
                value={contactPhone}
                onChangeText={(text) => onEdit({ contactPhone: text })}
                placeholder={t('general.phone_number')}
                keyboardType="number-pad"
                regexExpression={regexDigits}
                errorMessage={t('auth.text_input_errors.phone')}
              />
            </View>
            <View style={styles.call}>
              <IconButton
                label={`Phone ${contactName}`.trim()}
                icon={Images.icons.family_member.ic_call}
                color={Colors.PRIMARY_COLOR}
                disabled={!validateDigits(contactPhone)}
                onPress={() => void openURL(`tel://${contactPhone}`)}
              />
            </View>
          </View>
        </Field>
      </CheckedPart>
      <Caption weight="bold">{t('FamilyMember.emergency_person')}</Caption>
      <CheckedPart name="contactName">
        <Field label={t('general.name')}>
          <CustomTextInput
            ref={name}
            value={contactName}
            onChangeText={(text) => onEdit({ contactName: text })}
            placeholder={t('components.type_here')}
            regexExpression={regexNoEmptyString}
          />
        </Field>
      </CheckedPart>
      <CheckedPart name="relation">
        <Field label={t('general.relationship')}>
          <CustomDropdown
            data={relations.map((entry) => ({ name: labelOf(entry), entry }))}
            value={relation && labelOf(relation)}
            onValueChange={({ entry }) => onEdit({ relation: entry })}
            placeholderText={t('general.please_select')}
            errorMessage={
              isMissing('relation') ? t('FamilyMember.error_relationship_select') : undefined
            }
          />
        </Field>
      </CheckedPart>
    </>
  );
}

/**
 * With `flex: 1` the input takes the width that the call button and the gap leave over.
 */
const styles = StyleSheet.create({
  phone: { flexDirection: 'row', gap: 12 },
  number: { flex: 1 },
  call: { height: 48, justifyContent: 'center' },
});
