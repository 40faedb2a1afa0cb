import type { Contents } from '@/core/feature';

import { todaySagas } from './sagas';

const contents: Contents = { workers: todaySagas };

export default contents;
