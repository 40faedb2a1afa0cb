import type { UnknownAction } from '@reduxjs/toolkit';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { Card } from '@/components/layout/Card';
import { Loaded } from '@/components/loading/Loaded';
import { SkeletonLoader } from '@/components/loading/SkeletonLoader';
import { useProgress } from '@/core/progress';

interface Props<Value> {
  value: Value | undefined;
  /** The action that loads it. */
  request: { (): UnknownAction; type: string };
  /** Of what will stand in the card. */
  height?: number;
  children: (value: Value) => ReactNode;
}

/** A card that loads, and fails, by itself. */
export function LoadedCard<Value>({ value, request, height, children }: Props<Value>) {
  const dispatch = useDispatch();
  const progress = useProgress(request);
  if (value !== undefined) return children(value);
  return (
    <Card>
      <Loaded
        small
        value={value}
        progress={progress}
        onRetry={() => dispatch(request())}
        placeholder={<View style={{ height }}>{placeholder}</View>}
      >
        {children}
      </Loaded>
    </Card>
  );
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
