/*
 * Draws a bold text with a small chevron as one link, and calls the handler without the press
 * event.
 */
import { StyleSheet } from 'react-native';

import { Tappable } from '@/components/buttons/Tappable';
import { Chevron } from '@/components/pictures/Chevron';
import { Text } from '@/components/text/Typography';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

/** The link from a card to the whole profile. */
export function SeeProfile({ onPress }: { onPress: () => void }) {
  const t = useTexts();
  return (
    <Tappable onPress={() => onPress()} style={styles.link}>
      <Text weight="bold" color={Colors.PRIMARY_COLOR}>
        {t('coaching_and_mentoring.see_profile')}
      </Text>
      <Chevron to="right" size={12} />
    </Tappable>
  );
}

/**
 * The link is at least 44 high for easy tapping, but the margins take back 20 of that, so it adds
 * only 24 to the layout.
 */
const styles = StyleSheet.create({
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 44,
    marginVertical: -10,
  },
});
