export { getMyNotificationsList, getMyNotificationTypes, setNotificationAsRead } from './actions';
export { notificationAlert } from './notification-alert';
export { receivedAt } from './received-time';
export { hasUnreadSelector } from './selectors';
export type { NotificationRecord } from './types';
