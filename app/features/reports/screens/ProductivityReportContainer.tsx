/*
 * Shows the summary cards of the productivity reports on one scrolling page. The card for the
 * working status is there for everyone, while those for time and events depend on the user's
 * layer. A card that is left out is not mounted.
 */
import { Screen } from '@/components/layout/Screen';
import { ScrollPage } from '@/components/layout/ScrollPage';
import { useScreenTag } from '@/core/analytics';
import { isBetweenUserLayers } from '@/core/session/layers';
import { useSelector } from '@/core/store/state';
import { useTexts } from '@/i18n';

import { EventsCard } from '../components/EventsCard';
import { TimeManagementCard } from '../components/TimeManagementCard';
import { WorkingStatusCard } from '../components/WorkingStatusCard';

export default function ProductivityReportContainer() {
  useScreenTag('Productivity Reports');
  const t = useTexts();
  const { profile, tokens } = useSelector((state) => state.appReducer);
  // The layer in the profile comes first, and the one kept with the tokens fills in while the
  // profile has none. "Layer 2.5", for example, lies between 2 and 4.
  const keepsTime = isBetweenUserLayers(profile?.layer ?? tokens.layer, 2, 4);
  return (
    <Screen title={t('reports.productivity_reports.title')}>
      <ScrollPage>
        {keepsTime && <TimeManagementCard />}
        <WorkingStatusCard />
        {keepsTime && <EventsCard />}
      </ScrollPage>
    </Screen>
  );
}
