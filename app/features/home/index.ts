import type { Feature } from '@/core/feature';
import type { Routes } from '@/core/navigation';

import { homeReducer } from './reducer';
import { homeSagas } from './sagas';

export const home: Feature<Pick<Routes, 'HomeStack'>> = {
  reducers: { homeReducer },
  workers: () => homeSagas,
  screens: { HomeStack: () => import('./screens/HomeStackContainer') },
  screenOptions: { HomeStack: { animation: 'scale_from_center' } },
  sheets: { SHOW_QR: () => import('./components/TaviraQRSheet') },
};
