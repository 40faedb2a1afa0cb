/*
 * Shows a heading and a carousel of mentor tiles from a list that the caller loads. The whole list
 * state goes on to `Loaded`, which receives the placeholder and hands the rows to the carousel.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Carousel } from '@/components/lists/Carousel';
import { Loaded } from '@/components/loading/Loaded';
import { SkeletonLoader } from '@/components/loading/SkeletonLoader';
import { Subtitle } from '@/components/text/Typography';
import type { Progress } from '@/core/loading/progress';
import { scale } from '@/core/theme';
import { useTexts } from '@/i18n';

import type { MentorSummary } from '../types';
import { MentorTile } from './MentorTile';

interface Props {
  /**
   * Undefined and empty differ: undefined still shows the heading and leaves the rest to `Loaded`,
   * while an empty array removes the section, heading included.
   */
  rows: MentorSummary[] | undefined;
  progress: Progress;
  onReload: () => void;
  isStale: boolean;
}

/** A few featured mentors. Hidden if there are none. */
export function MentorSpotlight(list: Props) {
  const t = useTexts();
  if (list.rows?.length === 0) return null;
  return (
    <View style={styles.spotlight}>
      <Subtitle role="heading" weight="bold">
        {t('coaching_and_mentoring.dashboard.spotlight')}
      </Subtitle>
      <Loaded small {...list} value={list.rows} placeholder={placeholder}>
        {(mentors) => (
          <View style={styles.mentors}>
            <Carousel
              label={t('coaching_and_mentoring.dashboard.spotlight')}
              itemWidth={0.5}
              items={mentors}
              renderItem={(mentor) => (
                <View style={styles.mentor}>
                  <MentorTile {...mentor} />
                </View>
              )}
            />
          </View>
        )}
      </Loaded>
    </View>
  );
}

/**
 * `mentor` sets the height for the tile and for the placeholder alike, so the row keeps its size
 * when the mentors appear. The tile itself has none and fills this box.
 */
const styles = StyleSheet.create({
  spotlight: { gap: 12, marginBottom: 2 },
  // The row goes from edge to edge, past the margin of the list.
  mentors: { marginHorizontal: -20 },
  mentor: { height: scale(136), marginBottom: 14 },
});

/**
 * Has to come after `styles`, which it reads as soon as the module loads.
 */
const placeholder = (
  <SkeletonLoader>
    <Card style={styles.mentor}>
      <View style={{ width: 40, height: 40 }} />
    </Card>
  </SkeletonLoader>
);
