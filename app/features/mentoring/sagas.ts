/*
 * Fetches the mentors for the spotlight whenever `requestMentorSpotlight` is dispatched, and hands
 * them to the store.
 */
import { put } from 'typed-redux-saga';

import { request } from '@/core/request';
import { quietly, worker } from '@/core/worker';

import * as actions from './actions';
import * as api from './api';

const getSpotlightMentorsSaga = worker(actions.requestMentorSpotlight, {
  latest: true,
  *run() {
    // An answer without `data` counts as an empty list.
    const { data = [] } = yield* request(api.requestSpotlightDetailsAPI);
    yield* put(actions.setMentorSpotlight(data));
  },
  failed: quietly,
});

export const coachingAndMentoringSagas = [getSpotlightMentorsSaga];
