import type { WorkingStatusCode } from '@/today/types';

const sentAtOnce = ['WFH', 'WFO', 'WFRO', 'MOBILE'] as const satisfies WorkingStatusCode[];

type SentAtOnce = (typeof sentAtOnce)[number];

export const isSentAtOnce = (code: string): code is SentAtOnce =>
  sentAtOnce.some((each) => each === code);

/** With the call tree, users who do not work from home answer a few more questions. */
export const needsAssessment = (code: string) => isSentAtOnce(code) && code !== 'WFH';

/** Sick users report this elsewhere. Without the call tree, places that the app does not know are disabled. */
export const canBeChosen = (code: string, isCallTree: boolean) =>
  isCallTree ? code !== 'SICK' : isSentAtOnce(code) || code === 'LEAVE';
