import { Caption, Title } from '@/components/text/Typography';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

/** Tells in an alert that the phone has no finger or face of its owner yet. */
export function InactiveBiometrics({ biometric }: { biometric: string }) {
  const t = useTexts();
  return (
    <>
      <Title weight="bold" align="center" color={Colors.PRIMARY_COLOR}>
        {t('auth.biometric_error.title', { biometric }).trim()}
        {'\n'}
        <Title weight="bold" color={Colors.TEXT_ERROR_RED_COLOR}>
          {t('auth.biometric_error.title_status')}
        </Title>
      </Title>
      <Caption align="center" color={Colors.TEXT_ASH}>
        {t('auth.biometric_error.body', { biometric })}
      </Caption>
    </>
  );
}
