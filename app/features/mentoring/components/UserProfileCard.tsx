import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { UserPhoto } from '@/components/pictures/UserPhoto';
import { Caption, Text } from '@/components/text/Typography';
import { Colors } from '@/core/theme';

import type { ShownPerson } from '../types';

interface Props {
  mentor: ShownPerson;
  /** Stands below the lines, like a link to the whole profile. */
  children?: ReactNode;
}

/** Who somebody is, in short: a mentor, or any other colleague. */
export default function UserProfileCard({ mentor, children }: Props) {
  const { userId, id, name, email, department, division, position, title } = mentor;
  const lines = [email, department, division, position || title].filter(Boolean);
  return (
    <Card style={styles.card}>
      <UserPhoto square id={userId || id || ''} name={name} size={60} />
      <View style={styles.texts}>
        <Caption weight="bold" numberOfLines={2}>
          {name}
        </Caption>
        {lines.map((line, at) => (
          <Text key={at} numberOfLines={1} color={Colors.TEXT_ASH}>
            {line}
          </Text>
        ))}
        <View style={styles.more}>{children}</View>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
  more: { alignItems: 'flex-start' },
});
