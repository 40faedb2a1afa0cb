import type { SelfAssessmentData } from './types';

/** Whether the answers admit the user to the office, be it with conditions. */
export const isAllowed = <Data extends SelfAssessmentData>(
  verdict: Data | false | undefined,
): verdict is Data => !!verdict && ['Allowed', 'Cation'].includes(verdict.assessmentStatus ?? '');
