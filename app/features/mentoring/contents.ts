import type { Contents } from '@/core/feature';

import { coachingAndMentoringSagas } from './sagas';

const contents: Contents = {
  workers: coachingAndMentoringSagas,
};

export default contents;
