import { createAction } from '@reduxjs/toolkit';

import type { Envelope } from '@/core/api';

import type {
  ListRequest,
  NotificationCategory,
  NotificationGroup,
  NotificationRecord,
} from './types';

export const getMyNotificationTypes = createAction('NOTIFICATIONS/GET_MY_NOTIFICATION_TYPES');
export const setMyNotificationTypes = createAction<NotificationCategory[]>(
  'NOTIFICATIONS/SET_MY_NOTIFICATION_TYPES',
);

export const getMyNotificationsList = createAction<ListRequest>(
  'NOTIFICATIONS/GET_MY_NOTIFICATIONS_LIST',
);
export const setMyNotificationsList = createAction<Envelope<NotificationGroup[]>>(
  'NOTIFICATIONS/SET_MY_NOTIFICATIONS_LIST',
);
export const clearList = createAction('NOTIFICATIONS/CLEAR_LIST');

/** The `id` "all" stands for every notification. */
export const setNotificationAsRead = createAction<{ id: string; callback?: () => void }>(
  'NOTIFICATIONS/SET_NOTIFICATION_AS_READ',
);
export const setReducerNotificationAsRead = createAction<string>(
  'NOTIFICATIONS/SET_REDUCER_NOTIFICATION_AS_READ',
);

export const getNotificationDetails = createAction<{
  notificationId: string;
  callback: (notification: NotificationRecord) => void;
}>('NOTIFICATIONS/GET_NOTIFICATION_DETAILS');
