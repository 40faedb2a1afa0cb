/*
 * Shows the feature groups as a row of chips, with the tiles of one group below. The rows come
 * from useFeatureMenu, pass through inOrder and reach the render function by way of HomePart,
 * which picks between content, placeholder and the failed look. The state held here is just the ID
 * of the last pressed chip; the selected group is worked out from it on each render.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TabRow } from '@/components/lists/TabRow';
import { SkeletonLoader } from '@/components/loading/SkeletonLoader';
import { Subtitle } from '@/components/text/Typography';
import { useTexts } from '@/i18n';

import { inOrder, useFeatureMenu, useMenuName } from '../menu';
import { FeatureChip } from './FeatureChip';
import { FeatureGridPlaceholder, FeatureMenuGrid } from './FeatureMenuGrid';
import { HomePart } from './HomePart';

/** The server's groups of features, and the tiles of the chosen one. */
export function FeatureSection() {
  const t = useTexts();
  const nameOf = useMenuName();
  const menu = useFeatureMenu();
  const [chosen, setChosen] = useState<string>();
  // A loaded but empty menu hides the title too. While rows is undefined the comparison is false,
  // so the placeholder or the failed look can still appear.
  if (menu.rows?.length === 0) return null;
  return (
    <>
      <Subtitle weight="bold" role="heading" style={styles.title}>
        {t('general.features')}
      </Subtitle>
      <HomePart
        {...menu}
        value={menu.rows && inOrder(menu.rows)}
        placeholder={placeholder}
        margins={{ marginTop: 6, marginBottom: 0 }}
      >
        {(groups) => {
          // Nothing is chosen before the first press, and a reload may drop the chosen group. Both
          // cases fall back to the first: with groups A and B and "C" chosen, A is selected.
          const selected = groups.find(({ ID }) => ID === chosen) ?? groups[0];
          return (
            <>
              <TabRow selected={selected.ID} contentContainerStyle={styles.chips}>
                {groups.map((group) => (
                  <FeatureChip
                    key={group.ID}
                    title={nameOf(group)}
                    selected={group === selected}
                    onPress={() => setChosen(group.ID)}
                  />
                ))}
              </TabRow>
              <FeatureMenuGrid data={selected.subMenu} />
            </>
          );
        }}
      </HomePart>
    </>
  );
}

const styles = StyleSheet.create({
  title: { marginHorizontal: 20, marginBottom: 2 },
  chips: { gap: 8, paddingHorizontal: 20, paddingBottom: 8 },
  blocks: {
    flexDirection: 'row',
    gap: 8,
    paddingHorizontal: 20,
    paddingTop: 6,
    paddingBottom: 14,
  },
  chip: { width: 84, height: 36, borderRadius: 18 },
});

/**
 * Has to stay below styles, which it reads while the module loads.
 */
const placeholder = (
  <>
    <SkeletonLoader>
      <View style={styles.blocks}>
        <View style={styles.chip} />
        <View style={styles.chip} />
        <View style={styles.chip} />
      </View>
    </SkeletonLoader>
    <FeatureGridPlaceholder />
  </>
);
