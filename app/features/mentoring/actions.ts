import { createAction } from '@reduxjs/toolkit';

import type { MentorSummary } from './types';

export const requestMentorSpotlight = createAction('MENTOR/GET_MENTOR_SPOTLIGHT');
export const setMentorSpotlight = createAction<MentorSummary[]>('MENTOR/SET_MENTOR_SPOTLIGHT');
