export interface UnwellQuestionnaireRoutes {
  UnwellQuestionnaire: undefined;
}

declare module '@/core/navigation' {
  interface Routes extends UnwellQuestionnaireRoutes {}
}
