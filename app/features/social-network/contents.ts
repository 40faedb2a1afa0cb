import { lazyComponent } from '@/components/loading/lazy-component';
import type { Contents } from '@/core/store/feature';

import type { SocialNetworkRoutes } from './routes';

/** The screen brings fonts along: nobody else waits for them. */
const YammerContainer = lazyComponent(() => import('./screens/YammerContainer'));

const contents: Contents<SocialNetworkRoutes> = {
  screens: { YammerContainer: () => YammerContainer },
};

export default contents;
