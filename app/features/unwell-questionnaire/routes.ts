/**
 * Adds one route without parameters to the app-wide `Routes` by declaration merging.
 */
export interface UnwellQuestionnaireRoutes {
  UnwellQuestionnaire: undefined;
}

declare module '@/core/navigation/navigation' {
  interface Routes extends UnwellQuestionnaireRoutes {}
}
