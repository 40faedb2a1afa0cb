import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { PersonRow } from '@/components/lists/PersonRow';

import type { ShownPerson } from '../types';

interface Props {
  mentor: ShownPerson;
  /** Drawn below the lines, such as a link to the whole profile. */
  children?: ReactNode;
}

/** A short profile of a mentor or another colleague. */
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
