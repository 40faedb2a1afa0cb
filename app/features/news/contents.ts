/*
 * Bundles the saga and the screen of the feature for the dynamic import in index.ts.
 */
import type { Contents } from '@/core/store/feature';

import type { NewsRoutes } from './routes';
import { newsArticlesSaga } from './sagas';
import NewsArticlesContainer from './screens/NewsArticlesContainer';

const contents: Contents<NewsRoutes> = {
  workers: newsArticlesSaga,
  screens: { NewsArticlesContainer: () => NewsArticlesContainer },
};

export default contents;
