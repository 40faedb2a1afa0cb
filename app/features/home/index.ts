import type { Feature } from '@/core/feature';

import { homeReducer } from './reducer';
import { homeSagas } from './sagas';

export const home: Feature = {
  reducers: { homeReducer },
  workers: homeSagas,
};
