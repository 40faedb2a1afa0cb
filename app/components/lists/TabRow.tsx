/*
 * Lays tabs out in a row that scrolls sideways, and hands the measured place of each to
 * `useScrollToChosen` under its key, so that the row can move to the chosen one.
 */
import type { ReactElement } from 'react';
import { ScrollView, StyleSheet, View, type ScrollViewProps } from 'react-native';

import { useFadingSides } from '../layout/Column';
import { sideways } from '../layout/sideways';
import { useScrollToChosen } from '../layout/use-scroll-to-chosen';

interface Props extends Pick<ScrollViewProps, 'style' | 'contentContainerStyle'> {
  /** The key of the chosen one. */
  selected?: string;
  /** Each has a key. */
  children: ReactElement[];
}

/** Tabs in one row, which scrolls to the chosen one. */
export function TabRow({ selected, children, style, contentContainerStyle }: Props) {
  // `selected` has to equal the key of a tab for the two to be matched.
  const { row, place } = useScrollToChosen(selected);
  return (
    <ScrollView
      {...sideways}
      ref={row}
      role="tablist"
      style={[styles.row, style, useFadingSides()]}
      contentContainerStyle={contentContainerStyle}
    >
      {children.map((tab) => (
        <View key={tab.key} onLayout={(event) => place(tab.key, event)}>
          {tab}
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * A ScrollView grows by default, and would take the free height of a column.
 */
const styles = StyleSheet.create({ row: { flexGrow: 0 } });
