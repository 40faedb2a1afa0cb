/*
 * Wraps the text input in a required field that is set up for email addresses: keyboard, autofill,
 * no automatic capitals and a check against the shared pattern.
 */
import type { Ref } from 'react';
import type { ImageSourcePropType } from 'react-native';

import { CustomTextInput, type Checked } from '@/components/fields/CustomTextInput';
import { Field } from '@/components/fields/Field';
import { Images } from '@/core/theme';
import { regexEmail } from '@/core/validations';
import { useTexts } from '@/i18n';

interface Props {
  ref: Ref<Checked>;
  label: string;
  value: string;
  onChangeText: (text: string) => void;
  /** Replaces the envelope icon. */
  icon?: ImageSourcePropType;
  testID?: string;
}

/**
 * The order of the props matters: `input` comes after the default icon and can replace it, even
 * with an explicit undefined, but it cannot override the settings that follow it.
 */
export function EmailField({ label, ...input }: Props) {
  const t = useTexts();
  return (
    <Field label={label} required>
      <CustomTextInput
        icon={Images.icons.login.ic_email}
        {...input}
        placeholder={t('components.type_here')}
        keyboardType="email-address"
        textContentType="emailAddress"
        autoComplete="email"
        autoCapitalize="none"
        regexExpression={regexEmail}
        errorMessage={t('auth.text_input_errors.email')}
      />
    </Field>
  );
}
