import { navigateTo } from '@/core/navigation/navigation';

export interface OnboardingRoutes {
  /** Ready for the day when it is wanted: no screen leads there. */
  Intro: undefined;
}

declare module '@/core/navigation/navigation' {
  interface Routes extends OnboardingRoutes {}
}

export const navigateToIntro = navigateTo('Intro');
