import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Loaded } from '@/components/loading/Loaded';
import { SkeletonLoader } from '@/components/loading/SkeletonLoader';

interface Props<Value> extends Omit<ComponentProps<typeof Loaded<Value>>, 'small' | 'placeholder'> {
  /** The height of what will stand in the card. */
  height?: number;
}

/** A card that loads, and fails, by itself: `<LoadedCard {...useRecord(getTips)}>`. */
export function LoadedCard<Value>({ height, ...record }: Props<Value>) {
  const content = (
    <Loaded small {...record} placeholder={<View style={{ height }}>{placeholder}</View>} />
  );
  return record.value === undefined ? <Card>{content}</Card> : content;
}

const styles = StyleSheet.create({
  lines: { gap: 12 },
  long: { width: '70%', height: 14 },
  short: { width: '40%', height: 14 },
});

const placeholder = (
  <SkeletonLoader>
    <View style={styles.lines}>
      <View style={styles.long} />
      <View style={styles.short} />
    </View>
  </SkeletonLoader>
);
