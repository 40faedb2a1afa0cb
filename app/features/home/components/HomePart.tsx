import type { ReactNode } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Failed } from '@/components/loading/Failed';
import type { Progress } from '@/core/loading/progress';

interface Props<Value> {
  value: Value | undefined;
  progress: Progress;
  onReload: () => void;
  /** Shown until the value has loaded. It takes the same room. */
  placeholder: ReactNode;
  /** The margins of the failed look, if they differ from those of a row of cards. */
  margins?: Pick<ViewStyle, 'marginTop' | 'marginBottom'>;
  children: (value: Value) => ReactNode;
}

/** A part that loads and fails on its own. Its content stays when a reload fails. */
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
