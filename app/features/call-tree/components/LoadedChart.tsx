import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Loaded } from '@/components/loading/Loaded';
import { SkeletonLoader } from '@/components/loading/SkeletonLoader';
import { Caption } from '@/components/text/Typography';
import type { Progress } from '@/core/loading/progress';
import { Colors } from '@/core/theme';

interface Props<Value> {
  heading: string;
  value: Value | undefined;
  progress: Progress;
  onReload: () => void;
  /** Whether it is open at first. */
  isOpen?: boolean;
  children: (value: Value) => ReactNode;
}

/** Each chart loads and fails on its own. */
export function LoadedChart<Value>({ heading, isOpen, children, ...record }: Props<Value>) {
  if (record.value !== undefined) return children(record.value);
  return (
    <Card style={styles.card}>
      <Caption weight="bold" color={Colors.PRIMARY_COLOR}>
        {heading}
      </Caption>
      <Loaded {...record} small placeholder={isOpen ? tall : flat}>
        {children}
      </Loaded>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 4 },
  // The placeholder is as high as the chart, so that little moves when it appears.
  tall: { width: '100%', height: 292, marginTop: 8 },
  flat: { width: '50%', height: 12 },
});

const tall = (
  <SkeletonLoader>
    <View style={styles.tall} />
  </SkeletonLoader>
);
const flat = (
  <SkeletonLoader>
    <View style={styles.flat} />
  </SkeletonLoader>
);
