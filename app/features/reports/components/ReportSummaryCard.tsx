/*
 * Lays out the summary cards of the reports and what stands in for them before the figures arrive.
 * `LoadedSummary` gets a record: once it has a value, the children draw the full
 * `ReportSummaryCard` with it, and until then a plain card keeps the title and leaves the rest to
 * `Loaded`. The value is checked first, so it is drawn whatever else the record says. In the full
 * card a pressed tile reports its index, which makes the order of `tiles` matter to the callers.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Divider } from '@/components/layout/Divider';
import { Loaded } from '@/components/loading/Loaded';
import { SkeletonLoader } from '@/components/loading/SkeletonLoader';
import { CardTitle } from '@/components/text/CardTitle';
import { Caption, Text } from '@/components/text/Typography';
import { Colors } from '@/core/theme';

import { ReportTile, type Tile } from './ReportTile';

interface Props {
  title: string;
  subTitle: string;
  /**
   * The period is drawn only if both dates are given.
   */
  fromDate?: string;
  toDate?: string;
  footerText?: string;
  /** Shown in place of the footer. */
  errorMessage?: string;
  /**
   * The names serve as keys, so they have to differ within a card.
   */
  tiles: Tile[];
  onPressTile?: (at: number) => void;
}

export const ReportSummaryCard = ({ title, subTitle, fromDate, toDate, ...props }: Props) => (
  <Card style={styles.card}>
    <CardTitle>{title}</CardTitle>
    <Divider />
    <Caption color={Colors.TEXT_ASH}>{subTitle}</Caption>
    {!!fromDate && !!toDate && (
      <Caption weight="bold" color={Colors.BACKGROUND_RAZZMATAZZ_COLOR}>
        {fromDate} - {toDate}
      </Caption>
    )}
    <View style={styles.tiles}>
      {props.tiles.map((tile, at) => (
        <ReportTile key={tile.name} {...tile} onPress={() => props.onPressTile?.(at)} />
      ))}
    </View>
    {props.errorMessage ? (
      <Text weight="bold" color={Colors.TEXT_ERROR_RED_COLOR}>
        {props.errorMessage}
      </Text>
    ) : (
      !!props.footerText && <Text color={Colors.TEXT_ASH}>{props.footerText}</Text>
    )}
  </Card>
);

/**
 * Has to stand above `figures`, which reads these styles as soon as the module runs.
 */
const styles = StyleSheet.create({
  card: { gap: 12 },
  tiles: { flexDirection: 'row', gap: 12 },
  line: { width: '60%', height: 20 },
  tile: { flex: 1, height: 86, borderRadius: 15 },
});

/** Shows at least the title while the figures load, and if they fail. */
export const LoadedSummary = <Value,>({
  title,
  ...record
}: Omit<ComponentProps<typeof Loaded<Value>>, 'placeholder' | 'small'> & { title: string }) =>
  record.value !== undefined ? (
    record.children(record.value)
  ) : (
    <Card style={styles.card}>
      <CardTitle>{title}</CardTitle>
      <Divider />
      <Loaded small placeholder={figures} {...record} />
    </Card>
  );

/** As high as the loaded card. */
const figures = (
  <SkeletonLoader>
    <View style={styles.card}>
      <View style={styles.line} />
      <View style={styles.line} />
      <View style={styles.tiles}>
        <View style={styles.tile} />
        <View style={styles.tile} />
      </View>
      <View style={styles.line} />
    </View>
  </SkeletonLoader>
);
