/*
 * Gives an attendee the bar for enrolling in a session or leaving it. Both buttons call the same
 * `enrol`, which works on the session and on the remaining props, and `isEnrolled` decides which
 * one is shown. The meeting link appears only to those enrolled.
 */
import { StyleSheet } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { BottomBar } from '@/components/layout/BottomBar';
import { momentOf } from '@/components/text/dates';
import { Text } from '@/components/text/Typography';
import { useSelector } from '@/core/store/state';
import { Colors } from '@/core/theme';
import { useTime } from '@/core/use-time';
import { useTexts } from '@/i18n';

import { isFull } from '../places';
import { userSelector } from '../selectors';
import type { SessionDetails } from '../types';
import { useEnrolment, type ShownSession } from '../use-enrolment';
import { MeetingLink } from './MeetingLink';

interface Props extends ShownSession {
  session: SessionDetails;
}

export function AttendingActions({ session, ...shown }: Props) {
  const t = useTexts();
  const user = useSelector(userSelector);
  const time = useTime();
  const enrol = useEnrolment(session, shown);
  const { isEnrolled, isInvitee, sessionType, classType } = session;
  // Closed coaching shows its note to everybody, but only blocks enrolling for those who are not
  // invited.
  const isClosed = sessionType === 'COACHING' && classType === 'CLOSE';
  // Also true for the mentor, who cannot attend their own session. With a start at 10:00, exactly
  // 10:00 still counts as open, because `isAfter` is strict.
  const isOver =
    user.id === session.mentor?.userId || time.isAfter(momentOf(session.startDatetime));
  return (
    <BottomBar>
      {isClosed && (
        <Text align="center" style={styles.note}>
          {t('coaching_and_mentoring.session_details.closed_alert')}
        </Text>
      )}
      {isEnrolled && <MeetingLink session={session} />}
      {isEnrolled ? (
        <Button danger disabled={isOver} onPress={enrol}>
          {t('coaching_and_mentoring.session_details.unenroll')}
        </Button>
      ) : (
        <Button
          filled
          disabled={isOver || (isClosed && !isInvitee) || isFull(session)}
          onPress={enrol}
        >
          {t('coaching_and_mentoring.session_details.enroll')}
        </Button>
      )}
    </BottomBar>
  );
}

const styles = StyleSheet.create({ note: { color: Colors.TEXT_AMBER_COLOR } });
