import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Failed } from '@/components/loading/Failed';
import type { Progress } from '@/core/progress';

interface Props<Value> {
  value: Value | undefined;
  progress: Progress;
  onRetry: () => void;
  /** Stands there until the value has come, and takes the same room. */
  placeholder: ReactNode;
  children: (value: Value) => ReactNode;
}

/** Loads and fails by itself. What it has shown once stays, whatever becomes of the next loading. */
export function HomePart<Value>(props: Props<Value>) {
  const { value, progress, onRetry, placeholder, children } = props;
  if (value !== undefined) return children(value);
  if (progress !== 'failed') return placeholder;
  return (
    <Card style={styles.card}>
      <Failed small onRetry={onRetry} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 6, marginBottom: 14, marginHorizontal: '5%', paddingVertical: 8 },
});
