import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Subtitle } from '@/components/text/Typography';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

interface Props {
  /** True while a filter is on. */
  isActive: boolean;
  onPress: () => void;
}

export function FilterRow({ isActive, onPress }: Props) {
  const t = useTexts();
  return (
    <View style={styles.row}>
      <Subtitle weight="bold" style={styles.text}>
        {t('news_articles.search_news_filter')}
      </Subtitle>
      <Button filled={isActive} buttonImage={Images.icons.news_articles.filter} onPress={onPress}>
        {t('general.filter')}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1 },
});
