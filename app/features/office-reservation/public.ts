export {
  getWFOReservationStatus,
  requestReservationBeacon,
  requestReservationConfig,
  requestWhitelistData,
} from './actions';
export { assessedDate } from './assessed-date';
export type { Reservation, ReservationGroup } from './types';
