import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { FilterButton } from '@/components/filter/FilterButton';
import { Divider } from '@/components/layout/Divider';
import { CardTitle } from '@/components/text/CardTitle';
import { Caption } from '@/components/text/Typography';

interface Props {
  title: string;
  /** Where it is left out, it stands in English in both languages. */
  filterText?: string;
  /** Stands above the title. */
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
