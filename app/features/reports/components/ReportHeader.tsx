import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { FilterButton } from '@/components/filter/FilterButton';
import { Divider } from '@/components/layout/Divider';
import { CardTitle } from '@/components/text/CardTitle';
import { Caption } from '@/components/text/Typography';
import { useTexts } from '@/i18n';

interface Props {
  title: string;
  /** Stands above the title. */
  children?: ReactNode;
  isActive: boolean;
  onPress: () => void;
}

export function ReportHeader({ title, children, ...filter }: Props) {
  const t = useTexts();
  return (
    <View style={styles.header}>
      {children}
      <CardTitle>{title}</CardTitle>
      <View style={styles.filter}>
        <Caption style={styles.label}>
          {t('reports.productivity_reports.health_workplace.filter')}
        </Caption>
        <FilterButton {...filter} />
      </View>
      <Divider />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 12 },
  filter: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  label: { flex: 1 },
});
