import { navigateTo, popCurrentAndNavigateTo } from '@/core/navigation';

export interface UnwellQuestionnaireRoutes {
  UnwellQuestionnaire: undefined;
}

declare module '@/core/navigation' {
  interface Routes extends UnwellQuestionnaireRoutes {}
}

export const navigateToUnwellQuestionnaire = navigateTo('UnwellQuestionnaire');
export const popCurrentAndNavigateToUnwellQuestionnaire =
  popCurrentAndNavigateTo('UnwellQuestionnaire');
