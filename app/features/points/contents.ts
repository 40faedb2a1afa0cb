import type { Contents } from '@/core/feature';

import { myPointsSagas } from './sagas';

const contents: Contents = {
  workers: myPointsSagas,
};

export default contents;
