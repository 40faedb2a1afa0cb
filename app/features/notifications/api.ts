/*
 * Maps the notification requests to their endpoints, methods and reply types. The functions take
 * the token first and leave the envelope to the caller.
 */
import { Api, path, type Envelope, type Token } from '@/core/backend/api';

import type { NotificationCategory, NotificationGroup, NotificationRecord } from './types';

const ApiEndpoint = {
  GET_MY_NOTIFICATION_TYPES: '/notification/countMyNotification',
  GET_MY_NOTIFICATIONS_LIST: '/notification/myNotification',
  // The path tag encodes the id: "Lift repaired" is sent as Lift%20repaired.
  GET_NOTIFICATION_DETAILS: (id: string) => path`/notification/myNotification/${id}`,
  SET_MY_NOTIFICATION_READ: (id: string) => path`/notification/read/${id}`,
};

export const getMyNotificationTypes = (token: Token) =>
  Api<Envelope<NotificationCategory[]>>(ApiEndpoint.GET_MY_NOTIFICATION_TYPES, 'GET', token);

/**
 * Asks either for a numbered page, optionally of one category, or for the popup notifications,
 * which take no page number.
 */
export const getMyNotificationsList = (
  token: Token,
  query: { pageNo: number; category?: string } | { popupNotification: true },
) => Api<Envelope<NotificationGroup[]>>(ApiEndpoint.GET_MY_NOTIFICATIONS_LIST, 'GET', token, query);

export const getNotificationDetails = (token: Token, id: string) =>
  Api<Envelope<NotificationRecord>>(ApiEndpoint.GET_NOTIFICATION_DETAILS(id), 'GET', token);

/**
 * The id "all" gives the address /notification/read/all.
 */
export const setMyNotificationAsRead = (token: Token, id: string) =>
  Api<Envelope>(ApiEndpoint.SET_MY_NOTIFICATION_READ(id), 'POST', token);
