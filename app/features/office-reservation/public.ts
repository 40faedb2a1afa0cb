export {
  getWFOReservationStatus,
  requestReservationBeacon,
  requestReservationConfig,
  requestWhitelistData,
} from './actions';
export type { Reservation, ReservationGroup } from './types';
