import { request } from '@/core/backend/request';
import { look, sender } from '@/core/backend/sender';
import { quietly } from '@/core/backend/worker';
import { loader } from '@/core/loading/loader';

import * as actions from './actions';
import * as api from './api';
import { isSent } from './checklist';

const requestChecklistDataSaga = loader(actions.requestChecklistData, {
  run: () => request(api.getChecklistDataApi),
});

const requestChecklistUserDataSaga = loader(actions.requestUserData, {
  *run({ id }) {
    const reply = yield* request(api.getChecklistUserDataApi, id);
    // Who leads everybody has no leader.
    return { ...reply, data: reply.data ?? {} };
  },
  failed: quietly,
});

const requestSaveChecklistProgressSaga = sender(actions.requestSaveProgress, {
  send: ({ data }) => request(api.postChecklistProgressApi, data),
});

const requestSendChecklistToHrSaga = sender(actions.requestSendToHr, {
  send: ({ data }) => request(api.postChecklistToHrApi, data),
  // A checklist that has been sent is locked: a second would be refused.
  *recover() {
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
