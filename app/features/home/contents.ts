/*
 * Bundles the sagas, the screen and the sheet of home; the screen is imported directly, while the
 * sheet waits behind a dynamic import of its own.
 */
import { lazyComponent } from '@/components/loading/lazy-component';
import type { Routes } from '@/core/navigation/navigation';
import type { Contents } from '@/core/store/feature';

import { homeSagas } from './sagas';
import HomeStackContainer from './screens/HomeStackContainer';

const contents: Contents<Pick<Routes, 'HomeStack'>> = {
  workers: homeSagas,
  screens: {
    HomeStack: () => HomeStackContainer,
  },
  sheets: { SHOW_QR: () => lazyComponent(() => import('./components/TaviraQRSheet')) },
};

export default contents;
