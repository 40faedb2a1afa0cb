import dayjs from 'dayjs';

import { now } from '@/core/clock';
import { useSelector } from '@/core/state';

import { getWFOReservationInfo } from '../actions';
import { moodSelector } from '../selectors';
import { EmergencySituationCard } from './EmergencySituationCard';
import { LoadedCard } from './LoadedCard';
import { MoodCard } from './MoodCard';
import { WFOReservationInfoCard } from './WFOReservationInfoCard';

/** For a week a mood stands there. */
const isFresh = (submitDate?: string) => !submitDate || now().diff(dayjs(submitDate), 'day') <= 6;

/** What company users see beside today's status. */
export function EmployeeCards({ scrollTo }: { scrollTo: (top: number) => void }) {
  const officeDays = useSelector((state) => state.healthReducer.wfoReservationInfo);
  const hasEmergency = useSelector((state) => state.healthReducer.emergency_status === 'true');
  const { moodType, submitDate, contactInformation } = useSelector(moodSelector) ?? {};
  return (
    <>
      <LoadedCard value={officeDays} request={getWFOReservationInfo} height={48}>
        {(info) => <WFOReservationInfoCard info={info} />}
      </LoadedCard>
      {moodType && isFresh(submitDate) && (
        <MoodCard moodType={moodType} contactInformation={contactInformation} />
      )}
      {hasEmergency && <EmergencySituationCard scrollTo={scrollTo} />}
    </>
  );
}
