import { createAction } from '@reduxjs/toolkit';

import type { Envelope } from '@/core/api';

import type { BeaconCheckIn, SeenAt } from './types';

/** The user was seen at the office by its beacon. */
export const requestReservationBeacon = createAction<
  BeaconCheckIn & { callback: (reply: Envelope<SeenAt>) => void }
>('REQUEST_RESERVATION_BEACON');
