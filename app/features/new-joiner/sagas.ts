/*
 * Connects the feature's actions to the backend: two loaders fetch the checklist and the leader,
 * and two senders save the ticks and submit them to HR. Each sender passes on the data of its
 * action as it is, so the caller must build the whole submission.
 */
import { orEmpty, request } from '@/core/backend/request';
import { look, sender } from '@/core/backend/sender';
import { quietly } from '@/core/backend/worker';
import { loader } from '@/core/loading/loader';

import * as actions from './actions';
import * as api from './api';
import { isSent } from './checklist';

const requestChecklistDataSaga = loader(actions.requestChecklistData, {
  run: () => request(api.getChecklistDataApi),
});

/**
 * The fallback {} has no Supervisor, which the profile card shows as "N/A".
 */
const requestChecklistUserDataSaga = loader(actions.requestUserData, {
  // The head of the company has no leader.
  run: ({ id }) => orEmpty(request(api.getChecklistUserDataApi, id), {}),
  failed: quietly,
});

const requestSaveChecklistProgressSaga = sender(actions.requestSaveProgress, {
  repeatable: true,
  send: ({ data }) => request(api.postChecklistProgressApi, data),
});

const requestSendChecklistToHrSaga = sender(actions.requestSendToHr, {
  send: ({ data }) => request(api.postChecklistToHrApi, data),
  // The backend refuses a checklist that it already has.
  *recover() {
    // Looks at the checklist that the backend holds. If that one is already sent, the result is
    // {}; no data or another status gives undefined.
    const data = yield* look(request(api.getChecklistDataApi));
    return data && isSent(data) ? {} : undefined;
  },
});

export const newJoinerSagas = [
  requestChecklistDataSaga,
  requestChecklistUserDataSaga,
  requestSaveChecklistProgressSaga,
  requestSendChecklistToHrSaga,
];
