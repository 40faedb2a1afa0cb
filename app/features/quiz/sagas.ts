import { put, select, type SagaGenerator } from 'typed-redux-saga';

import type { Failure } from '@/core/backend/api';
import { handleErrors } from '@/core/backend/handle-errors';
import { request } from '@/core/backend/request';
import { answer, worker } from '@/core/backend/worker';
import { now } from '@/core/clock';
import { markStale } from '@/core/loading/data-version';
import { loader } from '@/core/loading/loader';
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

/** Says that a quiz no longer exists, while the user only looks at it. */
function* explainGone(failure: Failure): SagaGenerator<void> {
  if (failure.errorCode !== QUIZ_GONE) return yield* handleErrors(failure);
  // The list below may still show it, so it has to reload.
  markStale();
  yield* put(showCustomAlert(quizUnavailableAlert('not_found')));
}

/** The answers are kept, so the user can continue from the list. */
function* returnToList(failure: Failure, { leave }: actions.Leaving): SagaGenerator<void> {
  // This comes first: `handleErrors` may open the sign-in, which must stay on top.
  leave();
  yield* handleErrors(failure);
}

/** For whatever reason the backend refuses the answers, the quiz can no longer be played. */
function* explainRefusal(failure: Failure, quiz: actions.Leaving): SagaGenerator<void> {
  const { reply, status, errorCode } = failure;
  if (!reply || status !== 400) return yield* returnToList(failure, quiz);
  const reason = errorCode === QUIZ_ENDED ? 'quiz_ended' : 'not_found';
  // Leaves the question at once, not by the alert's button, because another alert may replace this one.
  quiz.leave();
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
  // Only a link on the list waits for it. The quiz's page has its own loading look.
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
    // The backend's time has whole seconds.
    const asked = now().startOf('second');
    const { data: timeInfo = {}, date = '' } = yield* request(api.requestStartQuizAPI, id);
    // The lead lies between these two. On a bad line they are far apart: then the one nearer to 0 counts, or 0 itself.
    const [least, most] = [asked.diff(date), now().diff(date)];
    // Without a valid time from the backend, the phone's clock counts.
    yield* put(actions.setClockLead(Math.min(Math.max(0, least), most) || 0));
    const { id: playerId } = yield* select(tokenObject);
    const quizQuestions = getFormattedQuizQuestions(questions);
    yield* put(actions.setQuizStartTime({ id, playerId, name, quizQuestions, timeInfo }));
    yield* answer(callback);
  },
  *failed(failure, joined) {
    const { errorCode } = failure;
    if (errorCode === QUOTA_FULL) yield* answer(joined.callback, true);
    else if (errorCode === QUIZ_ENDED || errorCode === QUIZ_GONE)
      yield* explainRefusal(failure, joined);
    else yield* returnToList(failure, joined);
  },
  // The attempt may have started. Joining again from the list continues it.
  lost: ({ leave }) => leave(),
});

const requestToSubmitQuizSaga = worker(actions.submitQuiz, {
  once: ({ id }) => id,
  busy: true,
  *run({ id, callback, leave }) {
    const attempt = yield* select(attemptAt(id));
    // Submitting without answers would waste the attempt.
    if (!attempt) return leave();
    const answers = givenAnswers(attempt.quizQuestions);
    const { data } = yield* request(api.submitQuizAPI, id, { answers });
    yield* answer(callback, { correctAnswer: 0, totalPoint: 0, ...data });
  },
  failed: explainRefusal,
  lost: ({ leave }) => leave(),
});

const requestToGiveUpSaga = worker(actions.requestToGiveUp, {
  once: ({ id }) => id,
  busy: true,
  *run({ id, leave }) {
    yield* request(api.giveUpQuizAPI, id);
    leave();
  },
  failed: explainRefusal,
  lost: ({ leave }) => leave(),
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
