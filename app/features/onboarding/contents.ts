/*
 * Holds the intro screen apart, so that the feature can load it by dynamic import.
 */
import type { Contents } from '@/core/store/feature';

import type { OnboardingRoutes } from './routes';
import IntroContainer from './screens/IntroContainer';

const contents: Contents<OnboardingRoutes> = {
  screens: { Intro: () => IntroContainer },
};

export default contents;
