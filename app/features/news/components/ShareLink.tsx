import { Pressable, StyleSheet } from 'react-native';

import { Caption } from '@/components/text/Typography';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

interface Props {
  /** Read aloud with it: every card has such a link. */
  title: string;
  onPress: () => void;
}

export function ShareLink({ title, onPress }: Props) {
  const t = useTexts();
  return (
    <Pressable
      role="button"
      aria-label={`${t('news_articles.share')} ${title}`}
      onPress={onPress}
      style={({ pressed }) => [styles.link, pressed && styles.pressed]}
    >
      <Caption weight="bold" style={styles.words}>
        {t('news_articles.share')}
      </Caption>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // Larger than it looks, for the thumb.
  link: { alignSelf: 'flex-start', minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
  words: { color: Colors.PRIMARY_COLOR },
  pressed: { opacity: 0.7 },
});
