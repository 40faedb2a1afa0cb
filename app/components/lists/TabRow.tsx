import { useEffect, useRef, type ReactElement } from 'react';
import { ScrollView, StyleSheet, View, type ScrollViewProps } from 'react-native';

import { useFadingSides } from '../layout/Column';

interface Props extends Pick<ScrollViewProps, 'style' | 'contentContainerStyle'> {
  /** The key of the chosen one. */
  selected?: string;
  /** Each has a key. */
  children: ReactElement[];
}

/**
 * Tabs in one row that scrolls aside, by itself to the chosen one. A mouse cannot scroll aside: a tab that is
 * cut off has to bring the next into view.
 */
export function TabRow({ selected, children, style, contentContainerStyle }: Props) {
  const row = useRef<ScrollView>(null);
  const places = useRef(new Map<string | null, number>());
  const show = (key: string) => {
    const place = places.current.get(key);
    if (place !== undefined) row.current?.scrollTo({ x: place - 60, animated: true });
  };
  useEffect(() => {
    if (selected !== undefined) show(selected);
  }, [selected]);
  return (
    <ScrollView
      ref={row}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={[styles.row, style, useFadingSides()]}
      contentContainerStyle={contentContainerStyle}
    >
      {children.map((tab) => (
        <View
          key={tab.key}
          onLayout={({ nativeEvent }) => {
            const isNew = !places.current.has(tab.key);
            places.current.set(tab.key, nativeEvent.layout.x);
            if (isNew && tab.key === selected) show(selected);
          }}
        >
          {tab}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ row: { flexGrow: 0 } });
