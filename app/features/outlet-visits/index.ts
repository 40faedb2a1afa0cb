import type { Feature } from '@/core/feature';

import { roviaReducer } from './reducer';
import { roviaSagas } from './sagas';

export const outletVisits: Feature = {
  reducers: { roviaReducer },
  workers: () => roviaSagas,
};
