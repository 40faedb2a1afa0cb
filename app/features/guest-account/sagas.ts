/*
 * Turns the guest-account actions into backend calls and tells the screen that dispatched an
 * action how it went. The workers fetch a reply through `request` and pass it to the screen's
 * callback through `answer`, with `true` or `false` in front. Refusals that a form can explain go
 * back to that form, and what it cannot explain goes to `handleErrors`. Signing in does more than
 * answer: it stores the tokens first, then reads the session state, and moves on to the next
 * screen.
 */
import { call, put, select } from 'typed-redux-saga';

import { Failure } from '@/core/backend/api';
import { handleErrors } from '@/core/backend/handle-errors';
import { request } from '@/core/backend/request';
import { sender } from '@/core/backend/sender';
import { answer, worker } from '@/core/backend/worker';
import { now } from '@/core/clock';
import { loader } from '@/core/loading/loader';
import { resetAndNavigateToDualAuthLogin } from '@/core/navigation/destinations';
import { resetAndNavigateToHome } from '@/core/navigation/navigation';
import { selectedLanguage } from '@/core/session/app-selectors';
import { saveTokens } from '@/core/session/session-actions';
import { analytics } from '@/platform/analytics';
import { files } from '@/platform/files';

import * as actions from './actions';
import * as api from './api';

const getGuestUserRolesSaga = loader(actions.getGuestUserRoles, {
  run: () => request(api.requestGuestUserRoles),
});

const registerGuestUserSaga = worker(actions.registerGuestUser, {
  once: true,
  busy: true,
  *run({ data: person, callBack }) {
    const language = yield* select(selectedLanguage);
    const reply = yield* request(() => api.registerGuestUser(person, language));
    // The photo upload needs this id, so a reply without one counts as a failure. The Failure gets
    // no status here, so it does not pass for the 400 case below.
    if (!reply.data?.id) throw new Failure({ message: 'The backend gave the new user no id.' });
    yield* answer(callBack, true, reply);
  },
  *failed(failure, { callBack }) {
    const { status, reply } = failure;
    // Only a 400 goes back to the form. The payload is dropped but the rest of the reply stays,
    // because `useRegistration` looks up its `errorCode` to choose a text.
    if (status === 400) yield* answer(callBack, false, { ...reply, data: undefined });
    else yield* handleErrors(failure);
  },
});

const uploadImageGuestUserSaga = worker(actions.uploadGuestImage, {
  once: true,
  repeatable: true,
  busy: true,
  *run({ id, file, callback }) {
    const form = yield* call(files.form, file);
    yield* answer(callback, true, yield* request(() => api.uploadGuestUserImage(id, form)));
  },
  // Whatever the failure, the callback hears of it, even without a reply. The user is already
  // registered by then, and `useRegistration` answers with an alert that offers another try.
  failed: ({ reply }, { callback }) => answer(callback, false, reply),
});

const loginGuestUserSaga = worker(actions.loginGuestUser, {
  once: true,
  repeatable: true,
  busy: true,
  *run({ userID, password, callBack }) {
    const reply = yield* request(() => api.loginGuestUser({ userID, password }));
    const { data: tokens } = reply;
    // Checked before `saveTokens`, so that a reply without an access token leaves the session as
    // it was.
    if (!tokens?.accessToken) throw new Failure({ message: 'The backend gave no token.' });
    yield* put(saveTokens(tokens));
    const { email, name } = tokens;
    void analytics.event('ExternalLogin', { email, name, date: now().format() });
    yield* answer(callBack, true, reply);
    // Read only now: `saveTokens` clears the PIN if another user has signed in.
    const { pinCreated, onboarded } = yield* select((state) => state.appReducer);
    // An onboarded user without a PIN goes home with `fromLogin` set. Somebody who has a PIN, or
    // is not onboarded yet, goes to the dual-auth login instead.
    if (onboarded && !pinCreated) resetAndNavigateToHome({ fromLogin: true });
    else resetAndNavigateToDualAuthLogin();
  },
  *failed(failure, { callBack }) {
    // Not for `handleErrors`: some of these codes would end the sign-in, and open the company's login.
    if (failure.reply) yield* answer(callBack, false, failure.reply);
    else yield* handleErrors(failure);
  },
});

const forgotPasswordSaga = sender(actions.forgotPassword, {
  send: ({ email }) => request(() => api.guestUserForgotPassword({ email })),
  *failed(failure, { callback }) {
    // A failure without a status counts as 0, which lies outside 400 to 499. So a 404 with a reply
    // runs the callback, while a 500 or a lost connection goes to `handleErrors`.
    const { reply, status = 0 } = failure;
    // Looks like success, so that nobody can find out who has an account.
    if (reply && status >= 400 && status < 500) yield* answer(callback);
    else yield* handleErrors(failure);
  },
});

const guestChangePasswordSaga = worker(actions.changePassword, {
  once: true,
  busy: true,
  *run({ oldPassword, newPassword, callback }) {
    const body = { oldPassword, newPassword };
    yield* answer(callback, true, yield* request(api.changePassword, body));
  },
  *failed(failure, { callback }) {
    // The form shows the backend's reply for a 400 only. After other failures its callback does
    // not run.
    if (failure.status === 400) yield* answer(callback, false, failure.reply);
    else yield* handleErrors(failure);
  },
});

export const guestRegistersSagas = [
  getGuestUserRolesSaga,
  registerGuestUserSaga,
  uploadImageGuestUserSaga,
  loginGuestUserSaga,
  forgotPasswordSaga,
  guestChangePasswordSaga,
];
