import type { Feature } from '@/core/feature';

import { notificationsReducer } from './reducer';
import type { NotificationsRoutes } from './routes';
import { notificationsSagas } from './sagas';

export const notifications: Feature<NotificationsRoutes> = {
  reducers: { notificationsReducer },
  workers: () => notificationsSagas,
  screens: {
    NotificationsContainer: () => import('./screens/NotificationsContainer'),
    NotificationDetailsContainer: () => import('./screens/NotificationDetailsContainer'),
  },
};
