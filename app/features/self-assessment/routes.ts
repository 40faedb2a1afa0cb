import { navigateTo } from '@/core/navigation';

export interface SelfAssessmentRoutes {
  SelfAssessmentIntro: undefined;
  SelfAssessment: { type: number };
}

declare module '@/core/navigation' {
  interface Routes extends SelfAssessmentRoutes {}
}

export const navigateToSelfAssessmentIntro = navigateTo('SelfAssessmentIntro');
export const navigateToSelfAssessment = navigateTo('SelfAssessment');
