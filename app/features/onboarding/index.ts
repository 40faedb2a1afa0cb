/*
 * Registers the intro screen and imports its contents through a function.
 */
import type { Feature } from '@/core/store/feature';

import type { OnboardingRoutes } from './routes';

export const onboarding: Feature<OnboardingRoutes> = {
  screens: { Intro: {} },
  contents: () => import('./contents'),
};
