/*
 * Connects the feature's actions to its backend calls. The two lists load through `loader`, each
 * with an empty value for `orNone` to fall back on, so a user without a unit sees no error.
 * Reporting a contact is a plain worker that fails quietly, because the user is already busy with
 * the call or mail.
 */
import { orNone, request } from '@/core/backend/request';
import { quietly, worker } from '@/core/backend/worker';
import { loader } from '@/core/loading/loader';

import * as actions from './actions';
import * as api from './api';

const getOrganizartionListSaga = loader(actions.getOrganizationData, {
  run: () => orNone(request(api.getOrganizationInfo), {}),
});

const getSupportTeamListSaga = loader(actions.getSupportTeamData, {
  run: () => orNone(request(api.getSupportTeamInfo), []),
});

const recordTeamInteractionSaga = worker(actions.recordTeamInteraction, {
  repeatable: true,
  *run(interaction) {
    yield* request(api.recordTeamInteraction, interaction);
  },
  // Sent in the background while the user calls or writes.
  failed: quietly,
});

export const meetTeamSagas = [
  getOrganizartionListSaga,
  getSupportTeamListSaga,
  recordTeamInteractionSaga,
];
