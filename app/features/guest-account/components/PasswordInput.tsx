/*
 * Builds a password input for two uses, entering an existing password and choosing a new one.
 * `isNew` switches the autofill hints, the rules for suggested passwords and the check, while the
 * caller's props come last and win over these defaults.
 */
import type { ComponentProps } from 'react';

import { CustomTextInput } from '@/components/fields/CustomTextInput';
import { Images } from '@/core/theme';
import { regexPassword } from '@/core/validations';
import { useTexts } from '@/i18n';

/** What `regexPassword` demands, for the password that an iPhone suggests. */
const PASSWORD_RULES =
  'required: lower; required: upper; required: digit; required: [@$!%*?&]; minlength: 8;';

interface Props extends ComponentProps<typeof CustomTextInput> {
  /** Only new passwords are checked against the rule. */
  isNew?: boolean;
}

export function PasswordInput({ isNew, ...input }: Props) {
  const t = useTexts();
  // Spread in only for a new password. An existing one gets no pattern from here, so it can be
  // entered even if it does not fit.
  const rule = { regexExpression: regexPassword, errorMessage: t('auth.register.password_error') };
  return (
    <CustomTextInput
      secureTextEntry
      autoCapitalize="none"
      textContentType={isNew ? 'newPassword' : 'password'}
      autoComplete={isNew ? 'new-password' : 'current-password'}
      passwordRules={isNew ? PASSWORD_RULES : undefined}
      icon={Images.icons.login.ic_lock}
      placeholder={t('components.type_here')}
      {...(isNew && rule)}
      {...input}
    />
  );
}
