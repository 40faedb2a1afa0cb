import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { useFadingSides } from '@/components/layout/Column';
import { Colors } from '@/core/theme';

import type { NotificationCategory } from '../types';
import { NotificationCategoryTab } from './NotificationCategoryTab';

interface Props {
  categories: NotificationCategory[];
  selected: string;
  onSelect: (categoryId: string) => void;
}

/** One row of tabs that scrolls aside, by itself to the one that a push message has chosen. */
export function NotificationCategories({ categories, selected, onSelect }: Props) {
  const row = useRef<ScrollView>(null);
  const places = useRef(new Map<string, number>());
  const show = (categoryId: string) => {
    const place = places.current.get(categoryId);
    if (place !== undefined) row.current?.scrollTo({ x: place - 60, animated: true });
  };
  useEffect(() => show(selected), [selected]);
  return (
    <ScrollView
      ref={row}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={[styles.row, useFadingSides()]}
      contentContainerStyle={styles.tabs}
    >
      {categories.map((category) => (
        <NotificationCategoryTab
          key={category.categoryId}
          category={category}
          selected={category.categoryId === selected}
          onPress={() => onSelect(category.categoryId)}
          onLayout={({ nativeEvent }) => {
            places.current.set(category.categoryId, nativeEvent.layout.x);
            if (category.categoryId === selected) show(selected);
          }}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: {
    flexGrow: 0,
    borderBottomWidth: 1,
    borderBottomColor: Colors.LIGHT_LINE_DISABLED_COLOR,
  },
  tabs: { gap: 8, paddingHorizontal: 20, paddingVertical: 13 },
});
