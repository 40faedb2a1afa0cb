import type { WorkingStatusCode } from '@/today/types';

const sentAtOnce = ['WFH', 'WFO', 'WFRO', 'MOBILE'] as const satisfies WorkingStatusCode[];

type SentAtOnce = (typeof sentAtOnce)[number];

export const isSentAtOnce = (code: string): code is SentAtOnce =>
  sentAtOnce.some((each) => each === code);

/** Whoever leaves home for work answers a few more questions when the health is told daily. */
export const needsAssessment = (code: string) => isSentAtOnce(code) && code !== 'WFH';

/** Who is sick tells it in another way, and nobody knows what a later version of the server may offer. */
export const canBeChosen = (code: string, isCallTree: boolean) =>
  isCallTree ? code !== 'SICK' : isSentAtOnce(code) || code === 'LEAVE';
