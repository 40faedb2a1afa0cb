import { createReducer } from '@reduxjs/toolkit';

import { requestLogout, saveTokens } from '@/core/session/session-actions';
import { forgetPersisted } from '@/core/store/root-reducer';

import * as actions from './actions';
import type { QuizProgressEntry } from './types';

interface QuizSlice {
  /** Kept after a restart and after an expired session, so that a running attempt is not lost. */
  quizDetailArray: QuizProgressEntry[];
  /** By how many milliseconds the phone's clock is ahead of the backend's. Measured at the start of a quiz. */
  clockLead: number;
}

const initialState: QuizSlice = { quizDetailArray: [], clockLead: 0 };

const forgetAnswers = (state: QuizSlice) => ({ ...state, quizDetailArray: [] });

export const quizReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.setQuizStartTime, (state, { payload }) => {
      const at = state.quizDetailArray.findIndex(({ id }) => id === payload.id);
      const before = state.quizDetailArray[at];
      if (!before) state.quizDetailArray.push(payload);
      else if (before.playerId !== payload.playerId) state.quizDetailArray[at] = payload;
      else before.timeInfo = payload.timeInfo;
    })
    .addCase(actions.onSelectQuizAnswer, (state, { payload }) => {
      const attempt = state.quizDetailArray.find(({ id }) => id === payload.id);
      const question = attempt?.quizQuestions[payload.questionIndex];
      if (!question?.answers[payload.answerIndex]) return;
      question.hasAnswered = true;
      question.answers.forEach((answer, at) => {
        answer.isSelected = at === payload.answerIndex;
      });
    })
    .addCase(actions.setClockLead, (state, { payload }) => {
      state.clockLead = payload;
    })
    .addCase(actions.clearQuizDetails, forgetAnswers)
    .addCase(requestLogout, forgetAnswers)
    .addCase(forgetPersisted, forgetAnswers)
    // Another user may have signed in.
    .addCase(saveTokens, (state, { payload }) => {
      state.quizDetailArray = state.quizDetailArray.filter(
        ({ playerId }) => playerId === payload.id,
      );
    }),
);

declare module '@/core/store/state' {
  interface RootState {
    quizReducer: QuizSlice;
  }
}
