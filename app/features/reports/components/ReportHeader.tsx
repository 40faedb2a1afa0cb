/*
 * Stands above a report list, with the title and a line of text beside the filter button.
 * `isActive` and `onPress` are not named in the parameters but gathered in `filter` and spread
 * over `FilterButton`, so a new prop has to be named there or it ends up on the button.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { FilterButton } from '@/components/filter/FilterButton';
import { Divider } from '@/components/layout/Divider';
import { CardTitle } from '@/components/text/CardTitle';
import { Caption } from '@/components/text/Typography';

interface Props {
  title: string;
  /** If it is left out, the text is English in both languages. */
  filterText?: string;
  /** Drawn above the title. */
  children?: ReactNode;
  isActive: boolean;
  onPress: () => void;
}

export const ReportHeader = ({
  title,
  filterText = 'Sort report by filter.',
  children,
  ...filter
}: Props) => (
  <View style={styles.header}>
    {children}
    <CardTitle>{title}</CardTitle>
    <View style={styles.filter}>
      <Caption style={styles.label}>{filterText}</Caption>
      <FilterButton {...filter} />
    </View>
    <Divider />
  </View>
);

const styles = StyleSheet.create({
  header: { gap: 12 },
  filter: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  label: { flex: 1 },
});
