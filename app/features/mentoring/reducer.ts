/*
 * Keeps the mentor spotlight in the store.
 */
import { createReducer } from '@reduxjs/toolkit';

import * as actions from './actions';
import type { MentorSummary } from './types';

interface MentoringState {
  /**
   * Undefined until it is first set, which differs from an empty list.
   */
  mentorSpotlight?: MentorSummary[];
}

const initialState: MentoringState = {};

export const coachingAndMentoringReducer = createReducer(initialState, (builder) =>
  builder.addCase(actions.setMentorSpotlight, (state, { payload }) => {
    // Replaces the whole list; Immer makes this assignment an immutable update.
    state.mentorSpotlight = payload;
  }),
);

/**
 * Adds to the type only and registers no reducer.
 */
declare module '@/core/state' {
  interface RootState {
    coachingAndMentoringReducer: MentoringState;
  }
}
