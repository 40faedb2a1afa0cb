import { createReducer } from '@reduxjs/toolkit';

import { addPage, type Paged } from '@/core/paging';

import * as actions from './actions';
import type { NotificationCategory, NotificationGroup, NotificationRecord } from './types';

interface ListedNotification extends NotificationRecord, Pick<NotificationGroup, 'groupDate'> {}

interface NotificationsState {
  notificationTypes?: NotificationCategory[];
  /** Of the category that shows. */
  notificationsList?: Paged<ListedNotification>;
}

const initialState: NotificationsState = {};

export const notificationsReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.setMyNotificationTypes, (state, { payload }) => {
      state.notificationTypes = payload;
    })
    .addCase(actions.setMyNotificationsList, (state, { payload }) => {
      const rows = (payload.data ?? []).flatMap(({ groupDate, notifications }) =>
        notifications.map((notification) => ({ ...notification, groupDate })),
      );
      state.notificationsList = addPage(state.notificationsList, payload, rows);
    })
    .addCase(actions.clearList, (state) => {
      state.notificationsList = undefined;
    })
    .addCase(actions.setReducerNotificationAsRead, (state, { payload }) => {
      const notification = state.notificationsList?.rows.find(({ id }) => id === payload);
      if (notification) notification.isRead = true;
    }),
);

declare module '@/core/state' {
  interface RootState {
    notificationsReducer: NotificationsState;
  }
}
