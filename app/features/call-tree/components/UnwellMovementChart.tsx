/*
 * Draws the unwell counts as a line chart in a card that starts open, with an empty label for each
 * point.
 */
import { LineChart } from '@/components/charts';
import { CollapsibleCard } from '@/components/layout/CollapsibleCard';
import { Divider } from '@/components/layout/Divider';
import { useTexts } from '@/i18n';

import { seriesOf } from '../series';
import { GRAPHIC_DASHBOARD } from '../test-ids';
import type { UnwellMovement } from '../types';

/**
 * LoadedChart renders this only once a value exists, but data.Data can still be missing, as the
 * saga falls back to {}.
 */
export function UnwellMovementChart({ data }: { data: UnwellMovement }) {
  const t = useTexts();
  return (
    <CollapsibleCard
      startsOpen
      heading={t('graphic_dashboard.unwell_movement.heading')}
      testID={GRAPHIC_DASHBOARD.UNWELL_MOVEMENT_CHART_VIEW.BTN_TOGGLE}
    >
      <Divider />
      {/* The backend sends no dates. */}
      <LineChart {...seriesOf(data.Data, () => '')} />
    </CollapsibleCard>
  );
}
