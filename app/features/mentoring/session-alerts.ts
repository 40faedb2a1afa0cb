/*
 * Builds the alerts around a session: questions before a step, and messages after one has
 * succeeded or been refused. The functions only return data, which the caller has to dispatch, as
 * `CreateSessionContainer` does with `showCustomAlert`. What happens next is passed in as a
 * callback and tied to a button. Texts are translated on each call and not when the module loads,
 * so they follow the language in use at that moment.
 */
import type { Alert } from '@/core/overlay-actions';
import { Images } from '@/core/theme';
import { translate } from '@/i18n';

import type { SessionLocation } from './types';

/**
 * The base of the questions. `more` is spread last and can replace any default. `leavingQuestion`
 * removes the icon in the same way, by setting it to `undefined` after the spread.
 */
const question = (title: string, more: Partial<Alert>): Partial<Alert> => ({
  type: 'GENERAL_CLOSABLE',
  icon: Images.illustration.coaching_and_mentoring.submission_confirmation,
  title,
  divider: true,
  invertButtonOrder: true,
  ...more,
});

/** Asks before something is sent. */
export const sendingQuestion = (title: string, send: () => void, body?: string) =>
  question(title, {
    body,
    primaryButtonTitle: translate('general.yes'),
    secondaryButtonTitle: translate('general.no'),
    onPressPrimaryButton: send,
  });

/** Asks before something is cancelled or deleted. "No" comes first. */
export const endingQuestion = (title: string, end: () => void) =>
  question(title, {
    primaryButtonTitle: translate('general.no'),
    secondaryButtonTitle: translate('general.yes'),
    secondaryActs: true,
    deleteButton: true,
    onPressSecondaryButton: end,
  });

/** Says why the user can no longer enrol. */
export const tooLateAlert = (reason: 'full' | 'expired'): Partial<Alert> => ({
  type: 'GENERAL_CLOSABLE',
  icon: Images.illustration.reservation.sorry,
  title: translate(`coaching_and_mentoring.session_details.error.${reason}`),
  divider: true,
  primaryButtonTitle: translate('coaching_and_mentoring.session_details.back_to_details'),
});

/** The session no longer exists. The button leaves its page. */
export const goneAlert = (leave: () => void): Partial<Alert> => ({
  type: 'GENERAL_NON_CLOSABLE',
  icon: Images.illustration.reservation.sorry,
  title: translate('coaching_and_mentoring.session_details.error.not_found'),
  divider: true,
  primaryButtonTitle: translate('general.back'),
  onPressPrimaryButton: leave,
});

/** Asks before the user leaves an unsaved form. */
export const leavingQuestion = (leave: () => void) => ({
  ...sendingQuestion(
    translate('coaching_and_mentoring.create_session.back.title'),
    leave,
    translate('coaching_and_mentoring.create_session.back.description'),
  ),
  icon: undefined,
});

/**
 * Only a session in `OFFLINE_KIVO` gets the text that mentions a room. The button has no handler,
 * so a caller that wants to do something on the press must add one to the result.
 */
export const createdAlert = (location: SessionLocation): Partial<Alert> => ({
  type: 'GENERAL_NON_CLOSABLE',
  icon: Images.illustration.reservation.success,
  title: translate(
    `coaching_and_mentoring.create_session.details.submit.${location === 'OFFLINE_KIVO' ? 'success_with_room' : 'success'}`,
  ),
  divider: true,
  primaryButtonTitle: translate('coaching_and_mentoring.create_session.details.submit.button'),
});

/** Says why a session was refused. `findRoom` leads to the free rooms. */
export function refusalAlert(errorCode: number, findRoom: () => void): Partial<Alert> {
  // The parts that all refusals share. With `as const` the type of `type` stays the exact name; as
  // a plain string it would no longer fit a closed set of alert types.
  const alert = {
    type: 'GENERAL_CLOSABLE',
    isNews: true,
    icon: Images.illustration.meeting_rooms.warning,
    divider: true,
  } as const;
  // This case borrows its title and body from the texts for booking a meeting room, so it does not
  // go through `explained`.
  if (errorCode === 110014)
    return {
      ...alert,
      title: translate('meeting_rooms.make_reservation.error_book_limit.title'),
      body: translate('meeting_rooms.make_reservation.error_book_limit.subtitle'),
    };
  // Completes a text key: "conflict" becomes the key that ends in `error_conflict`. The listed
  // names let the compiler reject a key nobody has written a text for.
  const explained = (key: 'conflict' | 'email' | 'meeting_room_title') =>
    translate(`coaching_and_mentoring.create_session.details.submit.error_${key}`);
  // This code and the next one have a title that says it all, so there is no body and no second
  // button.
  if (errorCode === 70008) return { ...alert, title: explained('conflict') };
  if (errorCode === 70015) return { ...alert, title: explained('email') };
  // Everything else ends here, including codes this function does not know. The user is told about
  // the meeting room and offered `findRoom`. A code with another meaning needs its own branch
  // above this line.
  return {
    ...alert,
    title: explained('meeting_room_title'),
    body: translate(
      'coaching_and_mentoring.create_session.details.submit.error_meeting_room_description',
    ),
    invertButtonOrder: true,
    secondaryButtonTitle: translate(
      'coaching_and_mentoring.create_session.details.submit.error_meeting_room_secondary_btn',
    ),
    onPressSecondaryButton: findRoom,
  };
}
