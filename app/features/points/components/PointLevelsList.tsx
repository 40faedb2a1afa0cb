/*
 * Turns each level of the terms into a collapsible card with its range of points, reward and
 * description. It returns a bare array, so the cards become direct children of the scroll area in
 * PointTermsContainer and get their spacing from its `gap`.
 */
import { CollapsibleCard } from '@/components/layout/CollapsibleCard';
import { Divider } from '@/components/layout/Divider';
import { Facts } from '@/components/text/Facts';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import type { PointLevel } from '../types';

export function PointLevelsList({ levels }: { levels: PointLevel[] }) {
  const t = useTexts();
  // A missing bound counts as 0, so a level with only a `finishPoint` of 500 reads "0 - 500". An
  // empty level name shows "N/A", like a missing one.
  return levels.map(({ startPoint = 0, finishPoint = 0, ...entry }, at) => (
    <CollapsibleCard
      key={at}
      headerIcon={entry.imageUrl ? { uri: entry.imageUrl } : undefined}
      heading={t('general.level')}
      headingWeight="normal"
      subHeading={entry.level || 'N/A'}
      subHeadingColor={Colors.PRIMARY_COLOR}
    >
      <Divider />
      <Facts
        lines={[
          [
            { label: t('points.point'), value: `${startPoint} - ${finishPoint}` },
            { label: t('points.reward'), value: entry.reward },
          ],
          [{ label: t('points.description'), value: entry.description }],
        ]}
      />
    </CollapsibleCard>
  ));
}
