/*
 * Draws a turning ring for as long as it is mounted, with a translated label since it holds no
 * text.
 */
import { StyleSheet } from 'react-native';

import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import { Turning } from '../motion/Turning';

export function Loader() {
  const t = useTexts();
  return (
    <Turning
      accessible
      role="progressbar"
      aria-label={t('general.please_wait')}
      style={styles.ring}
    />
  );
}

/**
 * The radius is half the width, which makes a circle.
 */
const styles = StyleSheet.create({
  ring: {
    width: 40,
    height: 40,
    margin: 16,
    alignSelf: 'center',
    borderRadius: 20,
    borderWidth: 4,
    borderColor: Colors.CARD_BORDER_COLOR,
    borderTopColor: Colors.PRIMARY_COLOR,
  },
});
