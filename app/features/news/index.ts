import type { Feature } from '@/core/feature';

import { newArticlesReducer } from './reducer';
import { newsArticlesSaga } from './sagas';

export const news: Feature = {
  reducers: { newArticlesReducer },
  workers: () => newsArticlesSaga,
};
