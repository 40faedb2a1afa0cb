import { put } from 'typed-redux-saga';

import { handleErrors } from '@/core/handle-errors';
import { request } from '@/core/request';
import { answer, quietly, worker } from '@/core/worker';

import * as actions from './actions';
import * as api from './api';

const getMyNotificationTypesSaga = worker(actions.getMyNotificationTypes, {
  latest: true,
  *run() {
    const { data = [] } = yield* request(api.getMyNotificationTypes);
    yield* put(actions.setMyNotificationTypes(data));
  },
  failed: quietly,
});

const getMyNotificationsListSaga = worker(actions.getMyNotificationsList, {
  latest: ({ onlyCallback }) => onlyCallback,
  // This ends the popup's request too: whoever opens the inbox finds its notification there.
  until: [actions.clearList],
  *run(wanted) {
    const page = yield* request((token) => api.getMyNotificationsList(token, wanted.data));
    if (wanted.onlyCallback) yield* answer(wanted.callback, page.data ?? []);
    else yield* put(actions.setMyNotificationsList(page));
  },
  *failed(failure, { onlyCallback }) {
    if (!onlyCallback) yield* handleErrors(failure);
  },
});

const setNotificationAsReadSaga = worker(actions.setNotificationAsRead, {
  once: ({ id }) => id,
  *run({ id, callback }) {
    yield* request((token) => api.setMyNotificationAsRead(token, id));
    yield* answer(callback);
  },
  *failed(failure, { id }) {
    // A single one is marked by the way, when it is opened.
    if (id === 'all') yield* handleErrors(failure);
  },
});

const getNotificationDetailsSaga = worker(actions.getNotificationDetails, {
  latest: ({ notificationId }) => notificationId,
  *run({ notificationId, callback }) {
    const { data } = yield* request((token) => api.getNotificationDetails(token, notificationId));
    if (data) yield* answer(callback, data);
  },
});

export const notificationsSagas = [
  getMyNotificationTypesSaga,
  getMyNotificationsListSaga,
  setNotificationAsReadSaga,
  getNotificationDetailsSaga,
];
