/*
 * Draws the weekly counts as bars in a card that starts open, with the period below the heading.
 * Bar labels count from one, so position 0 is W1.
 */
import { BarChart } from '@/components/charts';
import { CollapsibleCard } from '@/components/layout/CollapsibleCard';
import { Divider } from '@/components/layout/Divider';
import { longDay } from '@/components/text/dates';
import { useTexts } from '@/i18n';

import { seriesOf } from '../series';
import { GRAPHIC_DASHBOARD } from '../test-ids';
import type { WeeklyHealth } from '../types';

export function WeeklyHealthBarChart({ data }: { data: WeeklyHealth }) {
  const t = useTexts();
  // Each date falls back on its own: with only a start date, the period still ends in N/A.
  const period = [data.startDate, data.endDate].map((date) => (date ? longDay(date) : 'N/A'));
  return (
    <CollapsibleCard
      startsOpen
      heading={t('graphic_dashboard.weekly_health.heading')}
      subHeading={period.join(' - ')}
      testID={GRAPHIC_DASHBOARD.WEEKLY_HEALTH_DATA_CHART_VIEW.BTN_TOGGLE}
    >
      <Divider />
      <BarChart {...seriesOf(data.Data, (at) => `W${at + 1}`)} />
    </CollapsibleCard>
  );
}
