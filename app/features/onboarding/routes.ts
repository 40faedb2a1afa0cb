import { navigateTo } from '@/core/navigation/navigation';

export interface OnboardingRoutes {
  /** Not in use yet: no screen opens it. */
  Intro: undefined;
}

declare module '@/core/navigation/navigation' {
  interface Routes extends OnboardingRoutes {}
}

export const navigateToIntro = navigateTo('Intro');
