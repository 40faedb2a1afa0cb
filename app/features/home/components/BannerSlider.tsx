/*
 * Loads the banners and shows them as a full-width carousel at the top of home. `HomePart`
 * receives the state of the list and chooses what to show, with a placeholder shaped like one
 * slide. Much of the layout serves to keep the height steady between loading, one banner and
 * several.
 */
import { StyleSheet, View } from 'react-native';

import { Carousel } from '@/components/lists/Carousel';
import { SkeletonLoader } from '@/components/loading/SkeletonLoader';
import { useList } from '@/core/loading/loaded';
import { scale } from '@/core/theme';
import { useTexts } from '@/i18n';

import { getBanners } from '../actions';
import { BannerCard } from './BannerCard';
import { HomePart } from './HomePart';

export function BannerSlider() {
  const t = useTexts();
  const list = useList(getBanners);
  // An empty list renders no carousel, which leaves just the slider's minimum height. A single
  // banner gets an empty strip of 44 where several would have their dots, so what follows sits at
  // the same height.
  return (
    <View style={styles.slider}>
      <HomePart
        {...list}
        value={list.rows}
        placeholder={placeholder}
        margins={{ marginBottom: 28 }}
      >
        {(items) =>
          items.length > 0 && (
            <>
              <Carousel
                dots
                label={t('home.banners')}
                itemWidth={1}
                items={items}
                renderItem={(banner) => (
                  <View style={styles.slide}>
                    <BannerCard banner={banner} />
                  </View>
                )}
              />
              {items.length === 1 && <View style={styles.dots} />}
            </>
          )
        }
      </HomePart>
    </View>
  );
}

const styles = StyleSheet.create({
  slider: { marginTop: 17, minHeight: 34 },
  slide: { height: scale(140), paddingHorizontal: 20 },
  block: { flex: 1, borderRadius: 24 },
  /** The same room as the dots, which a single banner does not have. */
  dots: { height: 44 },
});

/**
 * Built once, outside the component. It reads `styles` immediately, so it has to stay below them.
 * The component reads it only when rendering, by which time it exists.
 */
const placeholder = (
  <>
    <SkeletonLoader>
      <View style={styles.slide}>
        <View style={styles.block} />
      </View>
    </SkeletonLoader>
    <View style={styles.dots} />
  </>
);
