import { Pressable, StyleSheet } from 'react-native';

import { Chevron } from '@/components/pictures/Chevron';
import { Text } from '@/components/text/Typography';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

/** Leads from a card to the page of whom it shows. */
export function SeeProfile({ onPress }: { onPress: () => void }) {
  const t = useTexts();
  return (
    <Pressable
      role="button"
      onPress={() => onPress()}
      style={({ pressed }) => [styles.link, pressed && styles.pressed]}
    >
      <Text weight="bold" style={styles.words}>
        {t('coaching_and_mentoring.see_profile')}
      </Text>
      <Chevron to="right" size={12} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 44,
    marginVertical: -10,
  },
  pressed: { opacity: 0.7 },
  words: { color: Colors.PRIMARY_COLOR },
});
