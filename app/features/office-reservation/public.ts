import { lazyComponent } from '@/components/loading/lazy-component';

export { getWFOReservationStatus, requestReservationBeacon, requestWhitelistData } from './actions';
export { assessedDate } from './assessed-date';
export type { Reservation, ReservationGroup } from './types';

export const WFOReservationSummaryCard = lazyComponent(
  () => import('./components/WFOReservationSummaryCard'),
);
