/*
 * Declares the actions for loading notifications and for marking them as read. The categories use
 * a plain pair, one action to ask and one that carries the result, while the list and the details
 * use load actions typed by result and query.
 */
import { createAction } from '@reduxjs/toolkit';

import { createLoadAction } from '@/core/loading/loaded';

import type {
  ListedNotification,
  ListRequest,
  NotificationCategory,
  NotificationRecord,
} from './types';

export const getMyNotificationTypes = createAction('NOTIFICATIONS/GET_MY_NOTIFICATION_TYPES');
export const setMyNotificationTypes = createAction<NotificationCategory[]>(
  'NOTIFICATIONS/SET_MY_NOTIFICATION_TYPES',
);

/**
 * The rows are single notifications, although the backend sends them grouped by day.
 */
export const getMyNotificationsList = createLoadAction<ListedNotification[], ListRequest>(
  'NOTIFICATIONS/GET_MY_NOTIFICATIONS_LIST',
);

/** The `id` "all" stands for every notification. */
export const setNotificationAsRead = createAction<{ id: string; callback?: () => void }>(
  'NOTIFICATIONS/SET_NOTIFICATION_AS_READ',
);

export const getNotificationDetails = createLoadAction<
  NotificationRecord,
  { notificationId: string }
>('NOTIFICATIONS/GET_NOTIFICATION_DETAILS');
