import { lazyComponent } from '@/components/loading/lazy-component';
import type { Contents } from '@/core/store/feature';

import type { SocialNetworkRoutes } from './routes';

/** The screen includes fonts, so it only loads when it opens. */
const YammerContainer = lazyComponent(() => import('./screens/YammerContainer'));

const contents: Contents<SocialNetworkRoutes> = {
  screens: { YammerContainer: () => YammerContainer },
};

export default contents;
