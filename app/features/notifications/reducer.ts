/*
 * Keeps the notification categories in the store and replaces them as a whole when
 * setMyNotificationTypes arrives.
 */
import { createReducer } from '@reduxjs/toolkit';

import { setMyNotificationTypes } from './actions';
import type { NotificationCategory } from './types';

interface NotificationsState {
  /**
   * Undefined until the first answer is stored; an empty list means loaded without categories.
   */
  notificationTypes?: NotificationCategory[];
}

const initialState: NotificationsState = {};

export const notificationsReducer = createReducer(initialState, (builder) =>
  builder.addCase(setMyNotificationTypes, (state, { payload }) => {
    state.notificationTypes = payload;
  }),
);

declare module '@/core/store/state' {
  interface RootState {
    notificationsReducer: NotificationsState;
  }
}
