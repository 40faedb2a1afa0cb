import { Api, type Envelope, type Token } from '@/core/api';

import type { BeaconCheckIn, SeenAt } from './types';

const ApiEndpoint = { RESERVATIONS_BEACON: '/ert/wfo/ai-scan-ble' };

export const requestReservationsBeaconAPI = (token: Token, body: BeaconCheckIn) =>
  Api<Envelope<SeenAt>>(ApiEndpoint.RESERVATIONS_BEACON, 'POST', token, null, body);
