import type { ComponentProps } from 'react';

import { CustomTextInput } from '@/components/fields/CustomTextInput';
import { Images } from '@/core/theme';
import { regexPassword } from '@/core/validations';
import { useTexts } from '@/i18n';

interface Props extends ComponentProps<typeof CustomTextInput> {
  /** Only new passwords are checked against the rule. */
  isNew?: boolean;
}

export function PasswordInput({ isNew, ...input }: Props) {
  const t = useTexts();
  const rule = { regexExpression: regexPassword, errorMessage: t('auth.register.password_error') };
  return (
    <CustomTextInput
      secureTextEntry
      autoCapitalize="none"
      textContentType={isNew ? 'newPassword' : 'password'}
      autoComplete={isNew ? 'new-password' : 'current-password'}
      icon={Images.icons.login.ic_lock}
      placeholder={t('components.type_here')}
      {...(isNew && rule)}
      {...input}
    />
  );
}
