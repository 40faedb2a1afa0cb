/*
 * Turns the questionnaire's actions into backend requests and hands results back through the
 * callback that an action carries. Sending takes two requests in a fixed order: first the unwell
 * status of the day, then the answers. The daily record in the store links the two, as it tells a
 * second try and the error handling how far the first try came.
 */
import { put, select } from 'typed-redux-saga';

import { handleErrors, refusalText, tellRefusal } from '@/core/backend/handle-errors';
import { request } from '@/core/backend/request';
import { answer, quietly, worker } from '@/core/backend/worker';
import { loader } from '@/core/loading/loader';
import { showCustomAlert } from '@/core/overlay-actions';
import { Images } from '@/core/theme';
import { translate } from '@/i18n';
import { saveDailyHealthAssessment } from '@/today/actions';
import { dailyHealthSelector } from '@/today/selectors';

import * as actions from './actions';
import * as api from './api';

const getUnwellQuestionnaireSaga = loader(actions.getUnwellQuestionnaire, {
  run: () => request(api.requestUnwellQuestionnaire),
});

const getBranchingQuestionsSaga = worker(actions.getBranchingQuestions, {
  once: true,
  busy: true,
  *run({ answerID, callback }) {
    // A reply without data counts as no follow-up questions, so the callback still runs.
    const { data = [] } = yield* request(api.requestUnwellBranchingQuestions, { answerID });
    yield* answer(callback, data);
  },
  *failed(failure, { callback }) {
    yield* handleErrors(failure);
    // Without a reply, the user has to tap again. After a refusal, the answer counts without follow-up questions.
    if (failure.reply) yield* answer(callback, []);
  },
});

/** Today's record, if it says that the user is unwell. */
function* unwellDay() {
  const daily = yield* select(dailyHealthSelector);
  return daily && daily.healthStatus === 'UNWELL' ? daily : undefined;
}

const sendUnwellQuestionnaireAnswersSaga = worker(actions.sendAnswers, {
  once: true,
  busy: true,
  *run({ answers, callback }) {
    // A second try only sends what is still missing.
    if (!(yield* unwellDay())) {
      const { data } = yield* request(api.postUnwellDay);
      // `healthStatus` comes after the spread, so it holds whatever the reply contains.
      // `unwellDay` looks for this value: without it, a second try would post the day again.
      // Saving before the answers go out keeps the record even if they fail.
      yield* put(saveDailyHealthAssessment({ ...data, healthStatus: 'UNWELL' }));
    }
    yield* request(api.postUnwellQuestionnaireAnswers, { answers });
    // Read again, because the record may only just have been saved. It carries what was cancelled,
    // also when an earlier try saved it.
    yield* answer(callback, (yield* unwellDay()) ?? {});
  },
  *failed(failure) {
    // Without a record the status itself was not saved, so the alert below, which speaks of the
    // answers only, would mislead.
    if (failure.status === 401 || !(yield* unwellDay())) return yield* tellRefusal(failure);
    yield* put(
      showCustomAlert({
        type: 'GENERAL',
        icon: Images.icons.status.ic_cloud,
        title: translate('unwell.not_sent.title'),
        body: refusalText(failure) ?? translate('unwell.not_sent.body'),
      }),
    );
  },
});

const getUnwellResponseSaga = worker(actions.getSubmittedUnwellData, {
  latest: true,
  *run() {
    yield* request(api.requestUnwellResponse);
  },
  failed: quietly,
});

export const unwellQuestionnaireSagas = [
  getUnwellQuestionnaireSaga,
  getBranchingQuestionsSaga,
  sendUnwellQuestionnaireAnswersSaga,
  getUnwellResponseSaga,
];
