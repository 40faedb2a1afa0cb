import type { Contents } from '@/core/feature';

import { roviaSagas } from './sagas';

const contents: Contents = {
  workers: roviaSagas,
};

export default contents;
