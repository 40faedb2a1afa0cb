import type { Contents } from '@/core/feature';

import { newsArticlesSaga } from './sagas';

const contents: Contents = {
  workers: newsArticlesSaga,
};

export default contents;
