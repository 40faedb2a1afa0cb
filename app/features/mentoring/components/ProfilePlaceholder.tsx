/*
 * Stands in for a profile card while it loads, so that the page does not jump afterwards. The
 * children are not drawn; their presence only picks the height, 103 with a link and 79 without.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { SkeletonLoader } from '@/components/loading/SkeletonLoader';

/** As high as a `UserProfileCard` with all its lines and the same link. */
export const ProfilePlaceholder = ({ children }: { children?: ReactNode }) => (
  <SkeletonLoader>
    <Card>
      <View style={[styles.person, { height: children ? 103 : 79 }]}>
        <View style={styles.photo} />
        <View>
          {'name'}
          {'email'}
          {'position'}
        </View>
      </View>
    </Card>
  </SkeletonLoader>
);

const styles = StyleSheet.create({
  person: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  photo: { width: 60, height: 60, borderRadius: 10 },
});
