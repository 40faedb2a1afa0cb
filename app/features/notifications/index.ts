/*
 * Describes the feature to the app: actions, reducer and screen names.
 */
import type { Feature } from '@/core/store/feature';

import * as actions from './actions';
import { notificationsReducer } from './reducer';
import type { NotificationsRoutes } from './routes';

export const notifications: Feature<NotificationsRoutes> = {
  actions,
  reducers: { notificationsReducer },
  screens: { NotificationsContainer: {}, NotificationDetailsContainer: {} },
  // Loaded on demand, so the screens and sagas are not needed at startup.
  contents: () => import('./contents'),
};
