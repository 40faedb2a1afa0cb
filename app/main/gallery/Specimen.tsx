import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { ScrollPage } from '@/components/layout/ScrollPage';
import { CardTitle } from '@/components/text/CardTitle';
import { Text } from '@/components/text/Typography';
import { Colors } from '@/core/theme';

/** The page of one group. */
export const Specimens = ({ children }: { children: ReactNode }) => (
  <ScrollPage>{children}</ScrollPage>
);

interface Props {
  title: string;
  children: ReactNode;
}

/** One component, with its states below each other. */
export const Specimen = ({ title, children }: Props) => (
  <Card style={styles.card}>
    <CardTitle>{title}</CardTitle>
    {children}
  </Card>
);

/** A state, with its name below it. */
export const State = ({ title, children }: Props) => (
  <View style={styles.state}>
    {children}
    <Text color={Colors.TEXT_ASH}>{title}</Text>
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 12 },
  state: { gap: 4 },
});
