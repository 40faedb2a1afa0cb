/*
 * Describes home to the app with its actions, reducer and screen options, and leaves its contents
 * to a dynamic import.
 */
import type { Routes } from '@/core/navigation/navigation';
import type { Feature } from '@/core/store/feature';

import * as actions from './actions';
import { homeReducer } from './reducer';

export const home: Feature<Pick<Routes, 'HomeStack'>> = {
  actions,
  reducers: { homeReducer },
  screens: { HomeStack: { animation: 'scale_from_center' } },
  sheets: ['SHOW_QR'],
  contents: () => import('./contents'),
};
