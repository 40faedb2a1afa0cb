import { lazyComponent } from '@/components/lazy-component';

export { requestReservationBeacon } from './actions';
export * from './routes';

export const WFOReservationSummaryCard = lazyComponent(
  () => import('./components/WFOReservationSummaryCard'),
);
