import { lazyComponent } from '@/components/loading/lazy-component';

export { requestReservationBeacon, requestWhitelistData } from './actions';
export * from './routes';
export type { Reservation, ReservationGroup } from './types';

export const WFOReservationSummaryCard = lazyComponent(
  () => import('./components/WFOReservationSummaryCard'),
);
