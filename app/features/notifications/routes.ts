import { navigateTo } from '@/core/navigation/navigation';

import type { NotificationRecord } from './types';

export interface NotificationsRoutes {
  /** `activeTab` is the category that shows; without it, or for an unknown one, the first does. */
  NotificationsContainer: { activeTab: string } | undefined;
  NotificationDetailsContainer: { notificationData: NotificationRecord };
}

declare module '@/core/navigation/navigation' {
  interface Routes extends NotificationsRoutes {}
}

export const navigateToNotificationDetails = navigateTo('NotificationDetailsContainer');
