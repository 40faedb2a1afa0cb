/*
 * Bundles the sagas and screens of the notifications. The feature's index imports this module on
 * demand, which keeps the screens out of its static imports.
 */
import type { Contents } from '@/core/store/feature';

import type { NotificationsRoutes } from './routes';
import { notificationsSagas } from './sagas';
import NotificationDetailsContainer from './screens/NotificationDetailsContainer';
import NotificationsContainer from './screens/NotificationsContainer';

const contents: Contents<NotificationsRoutes> = {
  workers: notificationsSagas,
  screens: {
    // The keys have to match the route names in NotificationsRoutes.
    NotificationsContainer: () => NotificationsContainer,
    NotificationDetailsContainer: () => NotificationDetailsContainer,
  },
};

export default contents;
