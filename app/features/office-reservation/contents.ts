import type { Contents } from '@/core/feature';

import { officeReservationSagas } from './sagas';

const contents: Contents = {
  workers: officeReservationSagas,
};

export default contents;
