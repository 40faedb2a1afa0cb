/*
 * Puts a heading and the filter button side by side above the list.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { FilterButton } from '@/components/filter/FilterButton';
import { Subtitle } from '@/components/text/Typography';
import { useTexts } from '@/i18n';

/**
 * The props are taken from FilterButton itself and passed on whole, so they follow any change
 * there.
 */
export function FilterRow(filter: ComponentProps<typeof FilterButton>) {
  const t = useTexts();
  return (
    <View style={styles.row}>
      <Subtitle weight="bold" style={styles.text}>
        {t('news_articles.search_news_filter')}
      </Subtitle>
      <FilterButton {...filter} />
    </View>
  );
}

/**
 * The text takes all the width that is left, which keeps the button at the end of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1 },
});
