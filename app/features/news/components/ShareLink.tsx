import { StyleSheet } from 'react-native';

import { Tappable } from '@/components/buttons/Tappable';
import { Caption } from '@/components/text/Typography';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

interface Props {
  /** Read aloud with the link, to tell the links of the cards apart. */
  title: string;
  onPress: () => void;
}

export function ShareLink({ title, onPress }: Props) {
  const t = useTexts();
  return (
    <Tappable
      aria-label={`${t('news_articles.share')} ${title}`}
      onPress={onPress}
      style={styles.link}
    >
      <Caption weight="bold" color={Colors.PRIMARY_COLOR}>
        {t('news_articles.share')}
      </Caption>
    </Tappable>
  );
}

const styles = StyleSheet.create({
  // The touch area is larger than the text.
  link: { alignSelf: 'flex-start', minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
});
