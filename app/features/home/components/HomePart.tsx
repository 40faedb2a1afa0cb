import type { ReactNode } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Failed } from '@/components/loading/Failed';
import type { Progress } from '@/core/loading/progress';

interface Props<Value> {
  value: Value | undefined;
  progress: Progress;
  onReload: () => void;
  /** Stands there until the value has come, and takes the same room. */
  placeholder: ReactNode;
  /** The room around the failed look, where the part has other margins than a row of cards. */
  margins?: Pick<ViewStyle, 'marginTop' | 'marginBottom'>;
  children: (value: Value) => ReactNode;
}

/** Loads and fails by itself. What it has shown once stays, whatever becomes of the next loading. */
export function HomePart<Value>(props: Props<Value>) {
  const { value, progress, onReload, placeholder, margins, children } = props;
  if (value !== undefined) return children(value);
  if (progress !== 'failed') return placeholder;
  return (
    <Card style={[styles.card, margins]}>
      <Failed small onReload={onReload} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: 14, marginHorizontal: 20, paddingVertical: 8 },
});
