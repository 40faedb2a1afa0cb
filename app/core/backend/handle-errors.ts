import { join, put, select, spawn, type SagaGenerator } from 'typed-redux-saga';

import { translate } from '@/i18n';
import { crashLog } from '@/platform/crash-log';
import { errorMonitor } from '@/platform/error-monitor';

import {
  isAtLock,
  navigationRef,
  resetAndNavigateAuth,
  resetAndNavigateToMainLogin,
} from '../navigation/navigation';
import { hideCustomAlert, showCustomAlert } from '../overlay-actions';
import { tokenObject } from '../session/app-selectors';
import { requestLogout, resetToken } from '../session/session-actions';
import type { RootState } from '../store/state';
import { Images } from '../theme';
import type { Failure } from './api';
import { failureAlert, lostAnswerAlert, type FailureKind } from './failure-alerts';

export const SESSION_ENDED = 11002;
const NOT_REGISTERED = 11009;
/** The error codes that end a sign-in, with the alert that says why, if there is one. */
const endings = new Map<number | undefined, FailureKind | undefined>([
  [SESSION_ENDED, undefined],
  [11004, undefined],
  [11005, 'inactiveUser'],
  [11006, 'inactiveUser'],
  [NOT_REGISTERED, 'notRegistered'],
]);

/** The user has to sign in again, or may not use the app at all. */
export const endsSignIn = ({ status, errorCode }: Failure) =>
  errorCode === NOT_REGISTERED || (status === 401 && endings.has(errorCode));

/** Tells the user what went wrong, and signs them out if the backend has ended the sign-in. */
export function* handleErrors(failure: Failure): SagaGenerator<void> {
  // Detached: signing out cancels the failed worker, but this has to go on.
  yield* join(yield* spawn(treatSafely, failure));
}

/** The backend's own explanation of a refusal, for the user. */
export const refusalText = (failure: Failure) =>
  failure.status === 400 && !endsSignIn(failure) ? failure.reply?.message || undefined : undefined;

/** Replaces `handleErrors` where the backend may explain a refusal. */
export function* tellRefusal(failure: Failure): SagaGenerator<void> {
  const body = refusalText(failure);
  const style = { type: 'GENERAL', icon: Images.icons.status.ic_warning } as const;
  if (body) yield* put(showCustomAlert({ ...style, title: translate('general.alert'), body }));
  else yield* handleErrors(failure);
}

function* treatSafely(failure: Failure) {
  try {
    yield* treat(failure);
  } catch (error) {
    yield* put(failureAlert('handlerFailed'));
    crashLog.record(error, 'WHITE_SCREEN_ALERT');
    errorMonitor.capture(error);
  }
}

function* treat(failure: Failure): SagaGenerator<void> {
  if (failure.isSilent && !endsSignIn(failure)) return;
  const { status, errorCode, reply, token } = failure;
  const tokens = yield* select(tokenObject);
  const isOfThisSignIn = (token ?? undefined) === tokens.accessToken;

  if (failure.isLost) {
    yield* put(lostAnswerAlert(failure));
  } else if (!reply && (status === 500 || status === 404)) {
    yield* put(failureAlert('maintenance'));
  } else if (status === 401 && !isOfThisSignIn) {
    // The call belongs to an earlier sign-in.
  } else if (status === 401 && endings.has(errorCode)) {
    yield* endSignIn(tokens.userType === 'ExternalUser', errorCode);
  } else if (errorCode === NOT_REGISTERED) {
    yield* put(failureAlert('notRegistered'));
    yield* put(requestLogout());
  } else {
    if (status !== 401) crashLog.record(failure, 'UNIDENTIFIED_ERROR_CODE ');
    // After a lost answer the screen reloads. If that fails, too, the first alert is the important one.
    if (!(yield* select(isFailureShown))) yield* put(failureAlert('generic'));
  }
}

const isFailureShown = ({ appReducer: { alert } }: RootState) =>
  alert.show && alert.type === 'SOMETHING_WENT_WRONG';

function* endSignIn(isGuest: boolean, errorCode?: number) {
  // The provider would sign in whoever has the phone, without the PIN. After it, home finds out again.
  if (!navigationRef.isReady() || isAtLock()) return;
  const alert = endings.get(errorCode);
  // The next user must not answer a question that was meant for this one.
  yield* put(alert ? failureAlert(alert) : hideCustomAlert());
  if (alert && !isGuest) yield* put(requestLogout());
  yield* put(resetToken());
  (isGuest ? resetAndNavigateToMainLogin : resetAndNavigateAuth)();
}
