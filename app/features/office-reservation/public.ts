import { lazyComponent } from '@/components/loading/lazy-component';

export { requestReservationBeacon } from './actions';
export * from './routes';

export const WFOReservationSummaryCard = lazyComponent(
  () => import('./components/WFOReservationSummaryCard'),
);
