import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Colors } from '@/core/theme';

import { Subtitle } from './Typography';

/** Heads a card, or a part of a form. */
export const CardTitle = ({ children }: { children: ReactNode }) => (
  <Subtitle role="heading" weight="bold" style={styles.title}>
    {children}
  </Subtitle>
);

const styles = StyleSheet.create({ title: { flexShrink: 1, color: Colors.PRIMARY_COLOR } });
