/*
 * Lays out the features of a group as tiles, three to a row, each with an icon and a name. The
 * items are ordered first and then cut into rows, and a tap opens the item's target under its
 * translated name. The placeholder shares the column list and styles, so it has the same measures
 * as the loaded grid.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Picture } from '@/components/pictures/Picture';
import { SkeletonLoader } from '@/components/loading/SkeletonLoader';
import { Text } from '@/components/text/Typography';
import { Colors, Images, scale } from '@/core/theme';

import { inOrder, useMenuName } from '../menu';
import type { MenuItem } from '../types';
import { useMenuTarget } from '../use-menu-target';

/**
 * Serves both as the positions to render in each row and, through its length, as the size of a
 * row. Another entry here widens the grid and the placeholder alike.
 */
const COLUMNS = [0, 1, 2];

/**
 * Every third index starts a slice and the others add nothing. Seven items start rows at 0, 3 and
 * 6, with 3, 3 and 1 items. An empty list gives no rows, so each row has at least one item and
 * `row[0]` is there to supply the key.
 */
const rowsOf = (items: MenuItem[]) =>
  items.flatMap((_, at) =>
    at % COLUMNS.length === 0 ? [items.slice(at, at + COLUMNS.length)] : [],
  );

export function FeatureMenuGrid({ data }: { data: MenuItem['subMenu'] }) {
  const nameOf = useMenuName();
  const openTarget = useMenuTarget();
  return (
    <View style={styles.grid}>
      {rowsOf(inOrder(data)).map((row) => (
        <View key={row[0].ID} style={styles.row}>
          {COLUMNS.map((at) => {
            // Undefined beyond the end of a short last row. The place is still rendered, empty, so
            // that a single remaining tile keeps a third of the width instead of stretching.
            const item = row[at];
            // The tile of an item without a target is drawn like the others, but a tap does
            // nothing.
            return (
              <View key={at} style={styles.place}>
                {item && (
                  <Card
                    style={styles.tile}
                    onPress={() => item.target && openTarget(item.target, nameOf(item))}
                  >
                    <View style={styles.box}>
                      <View style={styles.icon}>
                        <Picture
                          source={item.iconBig}
                          ground={Colors.PLACEHOLDER_COLOR}
                          placeholder={Images.place_holders.general.image_no_background}
                        />
                      </View>
                    </View>
                    <Text weight="bold" align="center" numberOfLines={2}>
                      {nameOf(item)}
                    </Text>
                  </Card>
                )}
              </View>
            );
          })}
        </View>
      ))}
    </View>
  );
}

/**
 * Equal `flex` on the places divides a row evenly, whatever the tiles contain. The fixed tile
 * height keeps names of one and two lines level.
 */
const styles = StyleSheet.create({
  grid: { gap: 12, marginHorizontal: 20 },
  row: { flexDirection: 'row', gap: 15 },
  place: { flex: 1 },
  tile: {
    height: scale(120),
    alignItems: 'center',
    gap: 8,
    paddingTop: scale(16),
    paddingHorizontal: 6,
  },
  box: {
    padding: 8,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: Colors.CARD_BORDER_COLOR,
  },
  icon: { overflow: 'hidden', width: scale(36), height: scale(36), borderRadius: 8 },
  bar: { width: '70%', height: 12 },
});

/**
 * Two full rows, six tiles in all, whatever number of features arrives later.
 */
export const FeatureGridPlaceholder = () => (
  <SkeletonLoader>
    <View style={styles.grid}>
      {[0, 1].map((row) => (
        <View key={row} style={styles.row}>
          {COLUMNS.map((at) => (
            <View key={at} style={styles.place}>
              <Card style={styles.tile}>
                <View style={styles.icon} />
                <View style={styles.bar} />
              </Card>
            </View>
          ))}
        </View>
      ))}
    </View>
  </SkeletonLoader>
);
