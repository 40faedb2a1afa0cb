/*
 * Puts a question in front of both requests: the request action is dispatched by the handler given
 * to the question, not by `create` or `update` themselves. Creating ends in an alert for success
 * or refusal, while updating ends by just closing the screen.
 */
import { useDispatch } from 'react-redux';

import { navigateToMeetingRoomSearch } from '@/core/navigation/destinations';
import { useThisScreen } from '@/core/navigation/this-screen';
import { showCustomAlert } from '@/core/overlay-actions';
import { useTexts } from '@/i18n';

import { requestToCreateSession, requestToUpdateSession } from './actions';
import { createdAlert, refusalAlert, sendingQuestion } from './session-alerts';
import type { NewSession, SessionDetails, SessionLimit } from './types';

/** Submits the session form: asks for confirmation, sends, and shows the result. */
export function useSavingSession() {
  const t = useTexts();
  const dispatch = useDispatch();
  const { close } = useThisScreen();

  const create = (body: NewSession) => {
    // Called without a code after success. A code means a refusal: the screen then stays open, and
    // the alert gets a handler that leads to the room search.
    const tell = (errorCode?: number) => {
      // Not by the alert's button: until then, a link may open another screen, and Back would lead to the sent form.
      if (errorCode === undefined) close();
      dispatch(
        showCustomAlert(
          errorCode === undefined
            ? createdAlert(body.location)
            : refusalAlert(errorCode, () => navigateToMeetingRoomSearch()),
        ),
      );
    };
    const question = sendingQuestion(
      t('coaching_and_mentoring.create_session.details.submit.title'),
      () => dispatch(requestToCreateSession({ body, callback: tell })),
      t('coaching_and_mentoring.create_session.details.submit.description'),
    );
    dispatch(showCustomAlert(question));
  };

  const update = ({ id, attendees }: SessionDetails, body: SessionLimit) => {
    // Picks the text by the kind of limit before and after. LIMITED to LIMITED gives
    // `limited_count_change`, and so would UNLIMITED to UNLIMITED, so callers must pass a real
    // change, such as `changedLimit` returns.
    const change =
      attendees === body.attendees
        ? 'limited_count_change'
        : attendees === 'LIMITED'
          ? 'limited_to_unlimited'
          : 'unlimited_to_limited';
    const question = sendingQuestion(
      t(`coaching_and_mentoring.update_session.title_${change}`),
      () => dispatch(requestToUpdateSession({ id, body, callback: () => close() })),
      t('coaching_and_mentoring.update_session.description'),
    );
    dispatch(showCustomAlert(question));
  };

  return { create, update };
}
