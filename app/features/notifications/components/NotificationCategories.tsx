/*
 * Draws the row of category tabs and the placeholder to show in its place. The row keeps no
 * selection of its own: the parent passes the selected id and learns of a tap through onSelect.
 */
import { StyleSheet, View } from 'react-native';

import { TabRow } from '@/components/lists/TabRow';
import { SkeletonLoader } from '@/components/loading/SkeletonLoader';
import { Colors } from '@/core/theme';

import type { NotificationCategory } from '../types';
import { NotificationCategoryTab } from './NotificationCategoryTab';

/**
 * An id in selected that matches no category leaves all tabs unselected.
 */
interface Props {
  categories: NotificationCategory[];
  selected: string;
  onSelect: (categoryId: string) => void;
}

export const NotificationCategories = ({ categories, selected, onSelect }: Props) => (
  <TabRow selected={selected} style={styles.row} contentContainerStyle={styles.tabs}>
    {categories.map((category) => (
      <NotificationCategoryTab
        key={category.categoryId}
        category={category}
        selected={category.categoryId === selected}
        onPress={() => onSelect(category.categoryId)}
      />
    ))}
  </TabRow>
);

/**
 * A block takes 38 + 3 + 3 = 44, the minimum height of a tab. With the padding of 13 above and
 * below and the border of 1, the placeholder is 71 high.
 */
const styles = StyleSheet.create({
  row: { borderBottomWidth: 1, borderBottomColor: Colors.LIGHT_LINE_DISABLED_COLOR },
  tabs: { gap: 8, paddingHorizontal: 20, paddingVertical: 13 },
  // The blocks are as high as the tabs with the room around their pills.
  blocks: { overflow: 'hidden', flexDirection: 'row' },
  block: { flexShrink: 0, width: 110, height: 38, marginVertical: 3, borderRadius: 19 },
});

/**
 * Created once when the module loads, so it has to stay below the styles that it reads.
 */
export const categoriesPlaceholder = (
  <SkeletonLoader>
    <View style={[styles.row, styles.tabs, styles.blocks]}>
      {[1, 2, 3, 4].map((tab) => (
        <View key={tab} style={styles.block} />
      ))}
    </View>
  </SkeletonLoader>
);
