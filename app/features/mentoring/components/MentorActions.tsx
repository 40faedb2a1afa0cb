import { useDispatch } from 'react-redux';

import { Button, ButtonRow } from '@/components/buttons/Button';
import { BottomBar } from '@/components/layout/BottomBar';
import { momentOf } from '@/components/text/dates';
import { editRowsOf } from '@/core/loading/loaded';
import { useThisScreen } from '@/core/navigation/this-screen';
import { showCustomAlert } from '@/core/overlay-actions';
import { useTime } from '@/core/use-time';
import { useTexts } from '@/i18n';

import { requestMentorSessionListActive, requestToCancelSession } from '../actions';
import { leaveToMentorProgram, navigateToCreateSession } from '../routes';
import { endingQuestion } from '../session-alerts';
import type { SessionDetails } from '../types';
import { MeetingLink } from './MeetingLink';

/** A mentor's buttons for a session. There are none once it has started. */
export function MentorActions({ session }: { session: SessionDetails }) {
  const t = useTexts();
  const dispatch = useDispatch();
  const { close, isOnTop } = useThisScreen();
  const time = useTime();
  const { id, sessionType, startDatetime } = session;
  if (!time.isBefore(momentOf(startDatetime))) return null;

  const cancel = () => {
    const callback = (errorCode?: number) => {
      // Removed from the list at once: the session can no longer be opened, and a reload takes time.
      dispatch(
        editRowsOf(requestMentorSessionListActive, {}, (rows) =>
          rows.filter((row) => row.id !== id),
        ),
      );
      // An error code means that the session was already gone. The screen below may not be the list then.
      if (errorCode && isOnTop()) leaveToMentorProgram();
      else close();
    };
    dispatch(
      showCustomAlert(
        endingQuestion(t('coaching_and_mentoring.session_details.cancel_alert'), () =>
          dispatch(requestToCancelSession({ id, callback, onLost: () => close() })),
        ),
      ),
    );
  };
  return (
    <BottomBar>
      <MeetingLink session={session} />
      <ButtonRow>
        <Button danger onPress={cancel}>
          {t('coaching_and_mentoring.session_details.cancel')}
        </Button>
        {sessionType === 'MENTORING' && (
          <Button onPress={() => navigateToCreateSession({ id })}>
            {t('coaching_and_mentoring.session_details.edit')}
          </Button>
        )}
      </ButtonRow>
    </BottomBar>
  );
}
