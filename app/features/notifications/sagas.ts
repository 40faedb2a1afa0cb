/*
 * Connects the notification actions to their backend calls. The two workers handle the categories
 * and the read mark, the two loaders the list and the details. The categories reach the store
 * through a second action, while the loaders hand back what they fetched.
 */
import { put } from 'typed-redux-saga';

import { handleErrors } from '@/core/backend/handle-errors';
import { request } from '@/core/backend/request';
import { answer, quietly, worker } from '@/core/backend/worker';
import { loader } from '@/core/loading/loader';

import * as actions from './actions';
import * as api from './api';

const getMyNotificationTypesSaga = worker(actions.getMyNotificationTypes, {
  latest: true,
  *run() {
    const { data } = yield* request(api.getMyNotificationTypes);
    // A reply without data is stored as an empty list, so the inbox stops showing its placeholder.
    yield* put(actions.setMyNotificationTypes(data ?? []));
  },
  failed: quietly,
});

const getMyNotificationsListSaga = loader(actions.getMyNotificationsList, {
  isPaged: true,
  *run({ category, popupNotification, pageNo }) {
    const query = popupNotification ? { popupNotification } : { pageNo, category };
    const page = yield* request(api.getMyNotificationsList, query);
    // Puts the date of the group on its rows: a group of 2026-03-05 with two notifications gives
    // two rows with that date, and one without any gives none.
    const rows = (page.data ?? []).flatMap(({ groupDate, notifications = [] }) =>
      notifications.map((notification) => ({ ...notification, groupDate })),
    );
    return { ...page, data: rows };
  },
  failed: (failure, { popupNotification }) => (popupNotification ? quietly : handleErrors)(failure),
});

const setNotificationAsReadSaga = worker(actions.setNotificationAsRead, {
  once: ({ id }) => id,
  repeatable: true,
  *run({ id, callback }) {
    yield* request(api.setMyNotificationAsRead, id);
    yield* answer(callback);
  },
  // Opening a notification marks it in the background, so a failure shows no alert.
  failed: (failure, { id }) => (id === 'all' ? handleErrors : quietly)(failure),
});

const getNotificationDetailsSaga = loader(actions.getNotificationDetails, {
  run: ({ notificationId }) => request(api.getNotificationDetails, notificationId),
});

export const notificationsSagas = [
  getMyNotificationTypesSaga,
  getMyNotificationsListSaga,
  setNotificationAsReadSaga,
  getNotificationDetailsSaga,
];
