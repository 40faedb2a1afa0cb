/*
 * Shows how far the user has come within the current level, as a bar with the points written on
 * it, and what is left to the next one. Only the bar's share is computed here; the points left
 * come from the backend as they are.
 */
import { StyleSheet } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Caption } from '@/components/text/Typography';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import type { UserPoint } from '../types';
import { ProgressBar } from './ProgressBar';

/** The progress to the next level. */
export function LevelProgressCard({ userPoint }: { userPoint: UserPoint }) {
  const t = useTexts();
  const { currentPoint = 0, currentLevelMaxPoint = 0, currentLevel = '' } = userPoint;
  const { pointToNextLevel, maxLevel, nextLevel } = userPoint;
  // The default lets `pointToNextLevel` be missing: it then reads as 0 points.
  const value = (points = 0) => t('points.my_points.value_points', { value: points });
  // Without a maximum there is nothing to reach.
  const share = currentLevelMaxPoint > 0 ? currentPoint / currentLevelMaxPoint : 0;
  // With 1415 of 2000 points the bar gets 0.7075. More points than the maximum, say 2100, would
  // give 1.05 and are held at 1, because ProgressBar takes 0 to 1.
  return (
    <Card style={styles.card}>
      <Caption align="center">{t('points.my_points.top_5_type', { type: currentLevel })}</Caption>
      <ProgressBar share={Math.min(1, Math.max(0, share))}>{value(currentPoint)}</ProgressBar>
      <Caption align="center" color={Colors.TEXT_ASH}>
        <Caption weight="bold">{value(pointToNextLevel)}</Caption>{' '}
        {t('points.my_points.points_left')}{' '}
        <Caption weight="bold">{maxLevel ? t('points.maximum_level') : nextLevel}</Caption>
      </Caption>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
});
