import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { PersonRow } from '@/components/lists/PersonRow';

import type { ShownPerson } from '../types';

interface Props {
  mentor: ShownPerson;
  /** Stands below the lines, like a link to the whole profile. */
  children?: ReactNode;
}

/** Who somebody is, in short: a mentor, or any other colleague. */
export default function UserProfileCard({ mentor, children }: Props) {
  const { userId, id, name, email, department, division, position, title } = mentor;
  return (
    <Card>
      <PersonRow
        id={userId || id || ''}
        name={name}
        photo="large"
        lines={[
          email,
          department,
          division,
          position || title,
          children && (
            <View key="more" style={styles.more}>
              {children}
            </View>
          ),
        ]}
      />
    </Card>
  );
}

const styles = StyleSheet.create({ more: { alignItems: 'flex-start' } });
