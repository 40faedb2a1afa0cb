import type { RootState } from '@/core/store/state';

/** The user's attempt at a quiz, if one has begun on this phone. */
export const attemptAt = (id: string) => (state: RootState) =>
  state.quizReducer.quizDetailArray.find((attempt) => attempt.id === id);
