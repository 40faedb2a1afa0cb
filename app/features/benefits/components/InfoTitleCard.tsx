import { Card } from '@/components/layout/Card';
import { Text } from '@/components/text/Typography';

export const InfoTitleCard = ({ title }: { title: string }) => (
  <Card>
    <Text>{title}</Text>
  </Card>
);
