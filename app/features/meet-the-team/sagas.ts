import type { SagaGenerator } from 'typed-redux-saga';

import { Failure, type Envelope } from '@/core/api';
import { loader } from '@/core/loader';
import { request } from '@/core/request';
import { quietly, worker } from '@/core/worker';

import * as actions from './actions';
import * as api from './api';

/** The backend refuses to tell the teams of somebody who has none. */
function* orNone<Data>(
  asked: SagaGenerator<Envelope<Data>>,
  none: Data,
): SagaGenerator<Envelope<Data>> {
  try {
    return yield* asked;
  } catch (error) {
    if (error instanceof Failure && error.status === 400) return { data: none };
    throw error;
  }
}

const getOrganizartionListSaga = loader(actions.getOrganizationData, {
  run: () => orNone(request(api.getOrganizationInfo), {}),
});

const getSupportTeamListSaga = loader(actions.getSupportTeamData, {
  run: () => orNone(request(api.getSupportTeamInfo), []),
});

const recordTeamInteractionSaga = worker(actions.recordTeamInteraction, {
  repeatable: true,
  *run(interaction) {
    yield* request((token) => api.recordTeamInteraction(token, interaction));
  },
  // Whoever calls a colleague has not asked for it.
  failed: quietly,
});

export const meetTeamSagas = [
  getOrganizartionListSaga,
  getSupportTeamListSaga,
  recordTeamInteractionSaga,
];
