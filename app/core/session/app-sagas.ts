/*
 * Turns session and region actions into backend requests and puts the results into the store
 * through further actions. Loading the profile also leads to the version check and then the
 * birthday request. Signing out starts a chain about the push token: resetToken sets
 * hasOldPushToken in the reducer, and while that flag is set a new token is held back until the
 * phone has forgotten the old one.
 */
import { createAction } from '@reduxjs/toolkit';
import { call, put, select } from 'typed-redux-saga';

import { analytics } from '@/platform/analytics';
import { appVersion } from '@/platform/app-version';
import { push } from '@/platform/push';
import { forgetRemotePictures } from '@/platform/remote-picture';

import { updateAlert } from '../backend/failure-alerts';
import { handleErrors } from '../backend/handle-errors';
import { request } from '../backend/request';
import * as api from '../backend/user-api';
import { answer, quietly, worker } from '../backend/worker';
import type { RootState } from '../store/state';
import { token as tokenSelector } from './app-selectors';
import * as regions from './region-actions';
import * as session from './session-actions';

const requestAppVersion = createAction('REQUEST_APP_VERSION');
const requestAppVersionSaga = worker(requestAppVersion, {
  *run() {
    const entries = yield* request(api.requestAppVersion);
    const released = entries.find(({ configNameKey }) => configNameKey === 'rel-version');
    // Decimal numbers: 2.10 is 2.1, and forces nobody who has 2.9 to update.
    const isNewer = parseFloat(released?.configValue ?? '') > parseFloat(appVersion() ?? '');
    // An entry or a version that is missing parses to NaN, and no number is greater than NaN or
    // less than it, so no alert shows.
    if (isNewer) yield* put(updateAlert());
  },
  failed: quietly,
});

const requestBirthdayInfo = createAction('REQUEST_BIRTHDAY_INFO');
const requestBirthdayInfoSaga = worker(requestBirthdayInfo, {
  *run() {
    const { data } = yield* request(api.requestBirthdayInfo);
    yield* put(session.saveBirthdayInfo(data));
  },
  failed: quietly,
});

const requestProfileRoleSaga = worker(session.requestProfile, {
  latest: true,
  *run() {
    const { data } = yield* request(api.requestUserProfile);
    // Without data the earlier profile stays, and the two requests below still run.
    if (data) {
      yield* put(session.saveProfile(data));
      void analytics.user(data.email ?? null);
    }
    // These two are not in appSagas: they run as steps of this worker, the birthday request after
    // the version check has ended.
    yield* requestAppVersionSaga();
    yield* requestBirthdayInfoSaga();
  },
  failed: (failure, how) => (how?.inBackground ? quietly : handleErrors)(failure),
});

/** For work that the user does not know of: a failure has no effect, not even an alert. */
const ignoreFailure = () => undefined;

const logoutFromBackend = worker(session.requestLogout, {
  repeatable: true,
  *run() {
    yield* request(api.logoutUserByToken);
  },
  failed: ignoreFailure,
});

const handleLanguageChangeSaga = worker(session.changeSelectedLanguage, {
  repeatable: true,
  latest: true,
  // The reducer has stored the language before this runs, so a refusal by the backend does not
  // bring the old one back.
  *run(lang) {
    yield* request(api.sendLanguageChange, { lang });
  },
});

const hasOldPushToken = ({ appReducer }: RootState) => appReducer.hasOldPushToken;

const forgetPushTokenSaga = worker(session.forgetPushToken, {
  once: true,
  *run() {
    // The flag is among the protected fields that survive a restart, so a token that could not be
    // forgotten is still known at the next start.
    if (!(yield* select(hasOldPushToken))) return;
    const { problem } = yield* call(push.forgetToken);
    if (problem) return;
    // The flag has to fall before setPushToken is put below. Otherwise sendPushToken would take
    // the new token for an old one and ask to forget it again.
    yield* put(session.pushTokenForgotten());
    // Another user may have signed in meanwhile.
    if (!(yield* select(tokenSelector))) return;
    // The new token has to join the topic again.
    yield* call(push.join, 'PRODUCTION');
    const { value } = yield* call(push.token);
    if (value) yield* put(session.setPushToken({ token: value }));
  },
});

const sendPushToken = worker(session.setPushToken, {
  repeatable: true,
  *run(pushToken) {
    const isOld = pushToken.token && (yield* select(hasOldPushToken));
    // This token is dropped, not queued. Once the phone has forgotten it, forgetPushTokenSaga puts
    // setPushToken again with a fresh one. An empty token skips this branch and goes to the
    // backend.
    if (isOld) return void (yield* put(session.forgetPushToken()));
    yield* request(api.setPushToken, pushToken);
    yield* put(session.pushTokenSent(pushToken));
  },
  failed: ignoreFailure,
});

const getProvinceListSaga = worker(regions.getProvinceList, {
  latest: true,
  *run() {
    const { data } = yield* request(api.getRegions, 'province');
    if (data) yield* put(regions.setProvinceList(data));
  },
  // Home loads the provinces ahead, for forms that may never open.
  failed: quietly,
});

const getCityListSaga = worker(regions.getCityList, {
  latest: true,
  // Cities, districts and subdistricts do not go into the store as provinces do. The reply is
  // meant for the callback that came with the action.
  *run({ provinceId, callback }) {
    const query = { provinceID: provinceId };
    yield* answer(callback, yield* request(api.getRegions, 'city', query));
  },
});

const getDistrictListSaga = worker(regions.getDistrictList, {
  latest: true,
  *run({ cityId, callback }) {
    const query = { cityID: cityId };
    yield* answer(callback, yield* request(api.getRegions, 'district', query));
  },
});

const getSubDistrictListSaga = worker(regions.getSubdistrictList, {
  latest: true,
  *run({ districtId, callback }) {
    const query = { districtID: districtId };
    yield* answer(callback, yield* request(api.getRegions, 'sub-district', query));
  },
});

/** The next user must not see this user's pictures and push messages. */
const forgetUserSaga = worker(session.resetToken, {
  // The reducer has already set hasOldPushToken when this starts, so forgetPushTokenSaga does not
  // return early.
  *run() {
    yield* call(forgetRemotePictures);
    yield* put(session.forgetPushToken());
  },
});

export const appSagas = [
  requestProfileRoleSaga,
  logoutFromBackend,
  handleLanguageChangeSaga,
  forgetPushTokenSaga,
  sendPushToken,
  getProvinceListSaga,
  getCityListSaga,
  getDistrictListSaga,
  getSubDistrictListSaga,
  forgetUserSaga,
];
