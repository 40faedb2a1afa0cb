import type { Contents } from '@/core/feature';

import type { NotificationsRoutes } from './routes';
import { notificationsSagas } from './sagas';
import NotificationsContainer from './screens/NotificationsContainer';
import NotificationDetailsContainer from './screens/NotificationDetailsContainer';

const contents: Contents<NotificationsRoutes> = {
  workers: notificationsSagas,
  screens: {
    NotificationsContainer: () => NotificationsContainer,
    NotificationDetailsContainer: () => NotificationDetailsContainer,
  },
};

export default contents;
