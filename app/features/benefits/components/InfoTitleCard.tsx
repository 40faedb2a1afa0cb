import { StyleSheet } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Text } from '@/components/text/Typography';

export const InfoTitleCard = ({ title }: { title: string }) => (
  <Card style={styles.card}>
    <Text>{title}</Text>
  </Card>
);

const styles = StyleSheet.create({ card: { marginHorizontal: 0 } });
