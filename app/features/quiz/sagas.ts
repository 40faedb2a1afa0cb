import { put, select, type SagaGenerator } from 'typed-redux-saga';

import type { Failure } from '@/core/backend/api';
import { handleErrors } from '@/core/backend/handle-errors';
import { request } from '@/core/backend/request';
import { answer, worker } from '@/core/backend/worker';
import { now } from '@/core/clock';
import { markStale } from '@/core/loading/data-version';
import { loader } from '@/core/loading/loader';
import { navigateToQuizList } from '@/core/navigation/destinations';
import { showCustomAlert } from '@/core/overlay-actions';
import { tokenObject } from '@/core/session/app-selectors';

import * as actions from './actions';
import * as api from './api';
import { getFormattedQuizQuestions, givenAnswers } from './attempt';
import { quizUnavailableAlert } from './quiz-alerts';
import { attemptAt } from './selectors';

const QUIZ_ENDED = 100002;
const QUIZ_GONE = 100010;
const QUOTA_FULL = 100011;

/** Tells whoever only looks at a quiz that it is gone. */
function* explainGone(failure: Failure): SagaGenerator<void> {
  if (failure.errorCode !== QUIZ_GONE) return yield* handleErrors(failure);
  // The list may still show it.
  markStale();
  yield* put(showCustomAlert(quizUnavailableAlert('not_found')));
}

/** An attempt can go on from the list, where the answers still wait. */
function* returnToList(failure: Failure): SagaGenerator<void> {
  // The handling may lead to the sign-in, which then has to lie on top.
  navigateToQuizList();
  yield* handleErrors(failure);
}

/** Whatever the backend refuses the end of an attempt for, the quiz can no longer be played. */
function* explainRefusal(failure: Failure): SagaGenerator<void> {
  const { reply, status, errorCode } = failure;
  if (!reply || status !== 400) return yield* returnToList(failure);
  const reason = errorCode === QUIZ_ENDED ? 'quiz_ended' : 'not_found';
  // Another alert may take the place of this one, and the question can no longer be answered: it goes at once.
  navigateToQuizList();
  yield* put(showCustomAlert(quizUnavailableAlert(reason)));
}

const requestQuizCategoriesSaga = loader(actions.requestQuizCategories, {
  run: () => request(api.requestQuizCategoriesAPI),
});

const requestQuizListSaga = loader(actions.requestQuizList, {
  isPaged: true,
  run: ({ status, pageNo }) => request(api.requestQuizListAPI, { pageNo, pageSize: 10, status }),
});

const requestQuizDetailsSaga = loader(actions.requestQuizDetails, {
  // A link waits for it on the list; the quiz's page shows by itself that it loads.
  busy: ({ callback }) => !!callback,
  run: ({ id }) => request(api.requestQuizDetailsAPI, id),
  failed: explainGone,
});

const getQuizLeaderboardSaga = loader(actions.getQuizLeaderboard, {
  *run({ quizID }) {
    const reply = yield* request(api.requestQuizLeaderboard, quizID);
    return { ...reply, data: reply.data?.users ?? [], head: reply.data };
  },
  failed: explainGone,
});

const requestToStartQuizSaga = worker(actions.requestToStartQuiz, {
  once: true,
  busy: true,
  *run({ quiz, callback }) {
    const { id, name, questions } = quiz;
    // The backend's time has no fractions. An answer that comes late gives no more time.
    const asked = now().startOf('second');
    const { data: timeInfo = {}, date = '' } = yield* request(api.requestStartQuizAPI, id);
    // Where the backend's time cannot be read, the phone's holds.
    yield* put(actions.setClockLead(asked.diff(date) || 0));
    const { id: playerId } = yield* select(tokenObject);
    const quizQuestions = getFormattedQuizQuestions(questions);
    yield* put(actions.setQuizStartTime({ id, playerId, name, quizQuestions, timeInfo }));
    yield* answer(callback);
  },
  *failed(failure, { callback }) {
    const { errorCode } = failure;
    if (errorCode === QUOTA_FULL) yield* answer(callback, true);
    else if (errorCode === QUIZ_ENDED || errorCode === QUIZ_GONE) yield* explainRefusal(failure);
    else yield* returnToList(failure);
  },
  // The clock may run already: joining once more goes on with it.
  lost: () => navigateToQuizList(),
});

const requestToSubmitQuizSaga = worker(actions.submitQuiz, {
  once: ({ id }) => id,
  busy: true,
  *run({ id, callback }) {
    const attempt = yield* select(attemptAt(id));
    // Without its answers the attempt would be spent for nothing.
    if (!attempt) return navigateToQuizList();
    const answers = givenAnswers(attempt.quizQuestions);
    const { data } = yield* request(api.submitQuizAPI, id, { answers });
    yield* answer(callback, { correctAnswer: 0, totalPoint: 0, ...data });
  },
  failed: explainRefusal,
  lost: () => navigateToQuizList(),
});

const requestToGiveUpSaga = worker(actions.requestToGiveUp, {
  once: ({ id }) => id,
  busy: true,
  *run({ id }) {
    yield* request(api.giveUpQuizAPI, id);
    navigateToQuizList();
  },
  failed: explainRefusal,
  lost: () => navigateToQuizList(),
});

export const quizSagas = [
  requestQuizCategoriesSaga,
  requestQuizListSaga,
  requestQuizDetailsSaga,
  getQuizLeaderboardSaga,
  requestToStartQuizSaga,
  requestToSubmitQuizSaga,
  requestToGiveUpSaga,
];
