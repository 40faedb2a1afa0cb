import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { Subtitle, Text } from '@/components/Typography';
import { Colors } from '@/core/theme';

/** The page of one group. */
export const Specimens = ({ children }: { children: ReactNode }) => (
  <ScrollView contentContainerStyle={styles.page}>{children}</ScrollView>
);

interface Props {
  title: string;
  children: ReactNode;
}

/** One component, with its states below each other. */
export const Specimen = ({ title, children }: Props) => (
  <Card style={styles.card}>
    <Subtitle weight="bold" style={styles.title}>
      {title}
    </Subtitle>
    {children}
  </Card>
);

/** A state, with its name below it. */
export const State = ({ title, children }: Props) => (
  <View style={styles.state}>
    {children}
    <Text style={styles.note}>{title}</Text>
  </View>
);

const styles = StyleSheet.create({
  page: { gap: 12, padding: 15 },
  card: { gap: 12 },
  title: { color: Colors.PRIMARY_COLOR },
  state: { gap: 4 },
  note: { color: Colors.TEXT_ASH },
});
