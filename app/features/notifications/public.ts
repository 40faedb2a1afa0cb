export { getMyNotificationsList, getMyNotificationTypes, setNotificationAsRead } from './actions';
export { notificationAlert } from './notification-alert';
export { hasUnreadSelector } from './selectors';
export type { NotificationRecord } from './types';
