/*
 * Draws the icon, a two-part title and an explanation, with the name of the biometric method
 * filled into the texts.
 */
import { Image, StyleSheet, type ImageSourcePropType } from 'react-native';

import { Caption, Title } from '@/components/text/Typography';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

interface Props {
  /**
   * The name as the user reads it, put into the title and the body.
   */
  biometric: string;
  icon: ImageSourcePropType;
}

/** The text of an alert: no fingerprint or face is set up on the phone yet. */
export function InactiveBiometrics({ biometric, icon }: Props) {
  const t = useTexts();
  // Trimming the first part of the title keeps stray spaces away from the line break. The status
  // is nested in the same title, so it takes its own colour but stays in one centred text.
  return (
    <>
      <Image source={icon} style={styles.icon} />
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

const styles = StyleSheet.create({ icon: { width: 50, height: 50, alignSelf: 'center' } });
