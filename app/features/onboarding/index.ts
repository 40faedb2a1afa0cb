import type { Feature } from '@/core/feature';

import type { OnboardingRoutes } from './routes';

export const onboarding: Feature<OnboardingRoutes> = {
  screens: { Intro: {} },
  contents: () => import('./contents'),
};
