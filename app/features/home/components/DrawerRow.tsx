import { Image, StyleSheet, View } from 'react-native';

import { Tappable } from '@/components/buttons/Tappable';
import { Picture } from '@/components/pictures/Picture';
import type { PictureSource } from '@/components/pictures/picture-source';
import { SkeletonLoader } from '@/components/loading/SkeletonLoader';
import { Caption } from '@/components/text/Typography';
import { Images } from '@/core/theme';

interface Props {
  name: string;
  /**
   * Without it the space for the icon goes too, and the name starts at the left edge.
   */
  icon?: PictureSource;
  /** Marks a row that opens a submenu instead of a screen. */
  leadsOn?: boolean;
  onPress: () => void;
}

/**
 * The press event is not passed on, so handlers receive no argument.
 */
export const DrawerRow = ({ name, icon, leadsOn, onPress }: Props) => (
  <Tappable onPress={() => onPress()} style={styles.row}>
    {icon !== undefined && (
      <View style={styles.icon}>
        <Picture source={icon} />
      </View>
    )}
    <Caption weight="medium" numberOfLines={2} style={styles.name}>
      {name}
    </Caption>
    {leadsOn && <Image source={Images.icons.nav.ic_dots} style={styles.dots} />}
  </Tappable>
);

/**
 * Varies the bars between 40% and 69% so that they look like names of different lengths: row 1
 * gets 40 + 17 = 57%, and row 2 gets 40 + 34 % 30 = 44%. The result is the same on every render.
 */
export const DrawerRowsPlaceholder = () => (
  <SkeletonLoader>
    {[0, 1, 2, 3, 4, 5, 6, 7, 8].map((at) => (
      <View key={at} style={styles.row}>
        <View style={styles.icon} />
        <View style={[styles.bar, { width: `${40 + ((at * 17) % 30)}%` }]} />
      </View>
    ))}
  </SkeletonLoader>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 52, paddingVertical: 6 },
  icon: { width: 26, height: 26 },
  name: { flex: 1 },
  dots: { width: 20, height: 20, marginRight: 2, resizeMode: 'contain' },
  bar: { height: 14 },
});
