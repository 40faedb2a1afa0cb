import type { Translate } from '@/i18n';

import type { MentoringSession } from './types';

/** Some lists come without `attendees`. There, 0 places means unlimited. */
export const isUnlimited = ({ attendees, noAttendees }: MentoringSession) =>
  attendees === 'UNLIMITED' || noAttendees === 0;

export const isFull = (session: MentoringSession) =>
  !isUnlimited(session) && (session.noEnrollment ?? 0) >= (session.noAttendees ?? Infinity);

/** Taken places and all places: "3/10" */
export const placesOf = (session: MentoringSession, t: Translate) =>
  isUnlimited(session)
    ? t('coaching_and_mentoring.create_session.details.attendees.unlimited')
    : `${session.noEnrollment ?? 0}/${session.noAttendees ?? '-'}`;
