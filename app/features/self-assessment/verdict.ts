import type { SelfAssessmentData } from './types';

/** Whether the user may come to the office, with or without conditions. */
export const isAllowed = <Data extends SelfAssessmentData>(
  verdict: Data | false | undefined,
): verdict is Data => !!verdict && ['Allowed', 'Cation'].includes(verdict.assessmentStatus ?? '');
