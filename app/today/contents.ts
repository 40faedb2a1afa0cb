/*
 * Hands the sagas to the store apart from the reducer, so they load on demand.
 */
import type { Contents } from '@/core/store/feature';

import { todaySagas } from './sagas';

const contents: Contents = { workers: todaySagas };

export default contents;
