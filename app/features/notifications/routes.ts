import { navigateTo } from '@/core/navigation/navigation';

import type { NotificationRecord } from './types';

export interface NotificationsRoutes {
  /** `activeTab` is the category to show. Without it, or if it is unknown, the first one is shown. */
  NotificationsContainer: { activeTab: string } | undefined;
  NotificationDetailsContainer: { notificationData: NotificationRecord };
}

declare module '@/core/navigation/navigation' {
  interface Routes extends NotificationsRoutes {}
}

export const navigateToNotificationDetails = navigateTo('NotificationDetailsContainer');
