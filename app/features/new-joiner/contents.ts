/*
 * Bundles the sagas and the screen of the feature for the dynamic import in index.ts.
 */
import type { Contents } from '@/core/store/feature';

import type { NewJoinerRoutes } from './routes';
import { newJoinerSagas } from './sagas';
import NewJoinerContainer from './screens/NewJoinerContainer';

const contents: Contents<NewJoinerRoutes> = {
  workers: newJoinerSagas,
  screens: { NewJoinerContainer: () => NewJoinerContainer },
};

export default contents;
