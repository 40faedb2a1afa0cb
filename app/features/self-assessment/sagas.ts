import { handleErrors } from '@/core/handle-errors';
import { request } from '@/core/request';
import { answer, overlay, worker } from '@/core/worker';

import * as actions from './actions';
import * as api from './api';

const getSelfAssessmentDataSaga = worker(actions.getSelfAssessmentSubmittedData, {
  once: true,
  busy: overlay,
  *run({ data: query, callBack }) {
    const { data } = yield* request((token) => api.getSelfAssessmentData(token, query));
    const { assessmentStatus = '', responseStatus } = data ?? {};
    const isAdmitted = ['Allowed', 'Cation'].includes(assessmentStatus);
    yield* answer(callBack, !!assessmentStatus && (!isAdmitted || responseStatus === 'COMPLETE'));
  },
  *failed(failure, { callBack }) {
    if (failure.status === 400) yield* answer(callBack, false);
    else yield* handleErrors(failure);
  },
});

export const selfAssessmentSagas = [getSelfAssessmentDataSaga];
