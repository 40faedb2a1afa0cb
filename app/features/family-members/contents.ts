import type { Contents } from '@/core/feature';

import { familyMemberSagas } from './sagas';

const contents: Contents = {
  workers: familyMemberSagas,
};

export default contents;
