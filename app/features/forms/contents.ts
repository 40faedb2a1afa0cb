/*
 * Bundles the sagas and the screen of this feature, for `index.ts` to import on demand.
 */
import type { Contents } from '@/core/store/feature';

import type { FormsRoutes } from './routes';
import { formSagas } from './sagas';
import FormsListContainer from './screens/FormsListContainer';

const contents: Contents<FormsRoutes> = {
  workers: formSagas,
  screens: { FormsListContainer: () => FormsListContainer },
};

export default contents;
