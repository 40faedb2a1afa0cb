import type { Feature } from '@/core/feature';

import { myPointsReducer } from './reducer';
import { myPointsSagas } from './sagas';

export const points: Feature = {
  reducers: { myPointsReducer },
  workers: () => myPointsSagas,
};
