export interface SelfAssessmentRoutes {
  SelfAssessmentIntro: undefined;
  /** `type` is the step to begin with: see `SELF_ASSESSMENT_STEPS`. `date` is the assessed day, "YYYY-MM-DD". */
  SelfAssessment: { type: number; date: string };
}

declare module '@/core/navigation/navigation' {
  interface Routes extends SelfAssessmentRoutes {}
}
