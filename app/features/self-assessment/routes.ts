export interface SelfAssessmentRoutes {
  SelfAssessmentIntro: undefined;
  /** The step to begin with: see `SELF_ASSESSMENT_STEPS`. */
  SelfAssessment: { type: number };
}

declare module '@/core/navigation/navigation' {
  interface Routes extends SelfAssessmentRoutes {}
}
