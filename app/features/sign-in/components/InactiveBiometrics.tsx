import { StyleSheet } from 'react-native';

import { Caption, Title } from '@/components/text/Typography';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

/** Tells in an alert that the phone has no finger or face of its owner yet. */
export function InactiveBiometrics({ biometric }: { biometric: string }) {
  const t = useTexts();
  return (
    <>
      <Title weight="bold" align="center" style={styles.title}>
        {t('auth.biometric_error.title', { biometric }).trim()}
        {'\n'}
        <Title weight="bold" style={styles.status}>
          {t('auth.biometric_error.title_status')}
        </Title>
      </Title>
      <Caption align="center" style={styles.body}>
        {t('auth.biometric_error.body', { biometric })}
      </Caption>
    </>
  );
}

const styles = StyleSheet.create({
  title: { color: Colors.PRIMARY_COLOR },
  status: { color: Colors.TEXT_ERROR_RED_COLOR },
  body: { color: Colors.TEXT_ASH },
});
