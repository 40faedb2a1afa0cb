/*
 * Defines the actions of the quiz feature. The load actions name their result and parameters as
 * types, the ones with callbacks start, submit or give up an attempt, and the plain ones carry
 * changes to the running attempt and the clock.
 */
import { createAction } from '@reduxjs/toolkit';

import { createLoadAction } from '@/core/loading/loaded';

import type {
  QuizCategory,
  QuizDetails,
  QuizLeaderboard,
  QuizParticipant,
  QuizProgressEntry,
  QuizResult,
  QuizSummary,
} from './types';

export const requestQuizCategories = createLoadAction<QuizCategory[]>(
  'QUIZ/REQUEST_QUIZ_CATEGORIES',
);
export const requestQuizList = createLoadAction<QuizSummary[], { status: string }>(
  'QUIZ/REQUEST_QUIZ_LIST',
);
export const requestQuizDetails = createLoadAction<QuizDetails, { id: string }>(
  'QUIZ/REQUEST_QUIZ_DETAILS',
);
/** The participants. The `head` has the user's own result. */
export const getQuizLeaderboard = createLoadAction<
  QuizParticipant[],
  { quizID: string },
  QuizLeaderboard
>('QUIZ/GET_QUIZ_LEADERBOARD');

export interface Leaving {
  /** Closes the quiz's screens, down to the list. */
  leave: () => void;
}

/**
 * The payload holds functions, so this action cannot be serialised. The same goes for the two
 * below.
 */
export const requestToStartQuiz = createAction<
  Leaving & { quiz: QuizDetails; callback: (isQuotaFull?: boolean) => void }
>('QUIZ/REQUEST_TO_START_QUIZ');
export const requestToGiveUp = createAction<Leaving & { id: string }>('QUIZ/REQUEST_TO_GIVE_UP');
/**
 * Hands the result to `callback`, so whoever dispatches it needs no selector for it.
 */
export const submitQuiz = createAction<
  Leaving & { id: string; callback: (result: QuizResult) => void }
>('QUIZ/REQUEST_TO_SUBMIT_QUIZ');

/** Starts or continues an attempt. Earlier answers are kept. */
export const setQuizStartTime = createAction<QuizProgressEntry>('QUIZ/SET_QUIZ_START_TIME');
export const setClockLead = createAction<number>('QUIZ/SET_CLOCK_LEAD');
/**
 * Question and answer are named by index, not by id, so both indexes depend on the order of the
 * lists they were taken from.
 */
export const onSelectQuizAnswer = createAction<{
  id: string;
  questionIndex: number;
  answerIndex: number;
}>('QUIZ/ON_SELECT_QUIZ_ANSWER');
export const clearQuizDetails = createAction('QUIZ/CLEAR_QUIZ_DETAILS');
