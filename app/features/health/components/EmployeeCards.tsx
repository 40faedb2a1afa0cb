/*
 * Chooses the cards for office days, mood and emergency from the dashboard's records. Office days
 * draw their own loading state, whereas the other two stay away until their values call for them.
 */
import { momentOf } from '@/components/text/dates';
import { now } from '@/core/clock';

import type { Dashboard } from '../use-dashboard';
import { EmergencySituationCard } from './EmergencySituationCard';
import { LoadedCard } from './LoadedCard';
import { MoodCard } from './MoodCard';
import { WFOReservationInfoCard } from './WFOReservationInfoCard';

/** A mood is shown for a week. */
const isFresh = (submitDate?: string) =>
  !submitDate || now().diff(momentOf(submitDate), 'day') <= 6;

interface Props {
  dashboard: Dashboard;
  scrollTo: (top: number) => void;
}

/** The cards that only employees see, below today's status. */
export function EmployeeCards({ dashboard, scrollTo }: Props) {
  const { officeDays, mood, emergency } = dashboard;
  // Without a loaded mood, the empty object leaves moodType undefined and no card appears. The age
  // counts full days: 6 days and 23 hours is still 6 and shown, 7 days is not.
  const { moodType, submitDate, contactInformation } = mood.value ?? {};
  return (
    <>
      <LoadedCard {...officeDays} height={48}>
        {(info) => <WFOReservationInfoCard info={info} />}
      </LoadedCard>
      {moodType && isFresh(submitDate) && (
        <MoodCard moodType={moodType} contactInformation={contactInformation} />
      )}
      {emergency.value === 'true' && <EmergencySituationCard scrollTo={scrollTo} />}
    </>
  );
}
