import type { Translate } from '@/i18n';

import type { MentoringSession } from './types';

export const isFull = ({ attendees, noEnrollment = 0, noAttendees }: MentoringSession) =>
  attendees === 'LIMITED' && noAttendees !== undefined && noEnrollment >= noAttendees;

/** Tells how many places are taken, and how many there are: "3/10" */
export const placesOf = (session: MentoringSession, t: Translate) =>
  session.attendees === 'UNLIMITED'
    ? t('coaching_and_mentoring.create_session.details.attendees.unlimited')
    : `${session.noEnrollment ?? 0}/${session.noAttendees ?? '-'}`;
