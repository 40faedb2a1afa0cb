import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Tappable } from '@/components/buttons/Tappable';
import { Card } from '@/components/layout/Card';
import { Carousel } from '@/components/lists/Carousel';
import { SkeletonLoader } from '@/components/loading/SkeletonLoader';
import { Subtitle, Text } from '@/components/text/Typography';
import { rowsOf } from '@/core/loading/loaded';
import type { Progress } from '@/core/loading/progress';
import { useSelector } from '@/core/store/state';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import { getHomeConfig } from '../actions';
import type { HomeConfig } from '../types';
import { HomePart } from './HomePart';

interface Props<Item> {
  /** The name of the part in the server's configuration, which can hide it. */
  part: keyof HomeConfig;
  title: string;
  rows: Item[] | undefined;
  progress: Progress;
  onReload: () => void;
  /** How high a card is. */
  height: number;
  /** The share of the width that a card takes. */
  itemWidth: number;
  renderItem: (item: Item) => ReactNode;
  onPressSeeMore: () => void;
  /** Keeps the title when there is nothing to show. */
  keepsPlace?: boolean;
}

const shownParts = rowsOf(getHomeConfig, {});

/** A titled row of cards: `<HomeSlider {...useList(…)} … />`. */
export function HomeSlider<Item>({ title, rows, height, ...props }: Props<Item>) {
  const t = useTexts();
  const isShown = useSelector((state) => shownParts(state).includes(props.part));
  if (!isShown || (rows?.length === 0 && !props.keepsPlace)) return null;
  const size = { height, width: `${props.itemWidth * 100}%` } as const;
  const placeholder = (
    <SkeletonLoader>
      <View style={styles.blocks}>
        {[0, 1, 2].map((at) => (
          <Card key={at} style={[styles.card, size]}>
            <View style={styles.picture} />
            <View style={styles.bar} />
          </Card>
        ))}
      </View>
    </SkeletonLoader>
  );
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <Subtitle weight="bold" role="heading" style={styles.title}>
          {title}
        </Subtitle>
        <Tappable
          aria-label={`${t('general.see_more')}: ${title}`}
          onPress={() => props.onPressSeeMore()}
          style={styles.more}
        >
          <Text weight="bold" color={Colors.PRIMARY_COLOR}>
            {t('general.see_more')}
          </Text>
        </Tappable>
      </View>
      <HomePart
        value={rows}
        progress={props.progress}
        onReload={props.onReload}
        placeholder={placeholder}
      >
        {(shown) =>
          shown.length > 0 && (
            <Carousel
              label={title}
              itemWidth={props.itemWidth}
              items={shown}
              renderItem={(item) => (
                <View style={styles.item}>
                  <View style={{ height }}>{props.renderItem(item)}</View>
                </View>
              )}
            />
          )
        }
      </HomePart>
    </View>
  );
}

/** Room for the shadow of the cards, which the scrolling row would cut off. */
const SHADOW = 14;

const styles = StyleSheet.create({
  // The room for the shadow must not add to the distance between the sections.
  section: { marginTop: 18, marginBottom: -SHADOW },
  head: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 20 },
  title: { flex: 1 },
  more: { minWidth: 72, minHeight: 44, alignItems: 'flex-end', justifyContent: 'center' },
  item: { paddingBottom: SHADOW },
  blocks: {
    overflow: 'hidden',
    flexDirection: 'row',
    gap: 12,
    paddingHorizontal: 20,
    paddingBottom: SHADOW,
  },
  card: { flexShrink: 0, overflow: 'hidden', padding: 0 },
  picture: { height: '52%', borderRadius: 0 },
  bar: { width: '70%', height: 14, margin: 16 },
});
