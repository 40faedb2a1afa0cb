import type { Feature } from '@/core/feature';

import { officeReservationSagas } from './sagas';

export const officeReservation: Feature = { workers: () => officeReservationSagas };
