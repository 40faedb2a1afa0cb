import type { Feature } from '@/core/feature';

import { coachingAndMentoringReducer } from './reducer';
import { coachingAndMentoringSagas } from './sagas';

export const mentoring: Feature = {
  reducers: { coachingAndMentoringReducer },
  workers: () => coachingAndMentoringSagas,
};
