import type { UnknownAction } from '@reduxjs/toolkit';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';

import { Card } from '@/components/layout/Card';
import { Failed } from '@/components/loading/Failed';
import { useProgress } from '@/core/progress';

interface Props<Value> {
  value: Value | undefined;
  /** The action that loads it. */
  request: { (): UnknownAction; type: string };
  /** Stands there meanwhile, and takes the same room. */
  placeholder: ReactNode;
  children: (value: Value) => ReactNode;
}

/** Loads and fails by itself. What it has shown once stays, whatever becomes of the next loading. */
export function HomePart<Value>({ value, request, placeholder, children }: Props<Value>) {
  const dispatch = useDispatch();
  const hasFailed = useProgress(request) === 'failed';
  if (value !== undefined) return children(value);
  if (!hasFailed) return placeholder;
  return (
    <Card style={styles.card}>
      <Failed small onRetry={() => dispatch(request())} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: 14, marginHorizontal: '5%', paddingVertical: 8 },
});
