/*
 * Runs appReducer and the session workers together in a started app. A test dispatches actions,
 * answers the requests they cause with app.reply, in the order in which the workers send them, and
 * then reads the slice. Each test gets an app of its own, so no state passes from one to the next.
 */
import { startApp } from '@/main/testing';
import { appVersion } from '@/platform/app-version';
import { push } from '@/platform/push';

import { offlineAlert, updateAlert } from '../backend/failure-alerts';
import * as overlays from '../overlay-actions';
import * as session from './session-actions';

let app: ReturnType<typeof startApp>;
beforeEach(() => {
  app = startApp([]);
});
afterEach(() => app.stop());
/**
 * Reads the slice anew at each call, because the reducer replaces the state object and does not
 * change it in place.
 */
const state = () => app.getState().appReducer;

test('no other alert replaces the one about the connection, and nothing closes the one about the update', () => {
  app.dispatch(offlineAlert(), overlays.showCustomAlert({ type: 'SOMETHING_WENT_WRONG' }));
  expect(state().alert.type).toBe('NO_NETWORK');
  // The first hide is needed: the reducer would drop the update alert, too, while the one about
  // the connection is open. The second hide meets VERSION_UPDATE and changes nothing.
  app.dispatch(overlays.hideCustomAlert(), updateAlert(), overlays.hideCustomAlert());
  expect(state().alert.type).toBe('VERSION_UPDATE');
});

test('the filter opens with its defaults, while a toast keeps the fields that are not given', () => {
  app.dispatch(
    overlays.showFilterView({ order: 'ASC' }),
    overlays.showFilterView({ visible: true }),
  );
  // The ASC of the first call is gone, since each call starts from the initial filter and not from
  // the current one.
  expect(state().filterView).toMatchObject({ visible: true, order: 'DESC' });
  app.dispatch(
    overlays.setToaster({ title: 'a', type: 'WARNING' }),
    overlays.setToaster({ title: 'b' }),
  );
  expect(state().toast).toMatchObject({ show: true, title: 'b', type: 'WARNING' });
});

test('signing out closes sheets and pickers', () => {
  app.dispatch(
    overlays.showBottomSheet('sort', { type: 'DATE_PICKER' }, {}),
    overlays.showFilterView({ visible: true }),
    overlays.setDatePickerVisible({ visible: true }),
    session.resetToken(),
  );
  const { bottomSheets, filterView, datePicker } = state();
  expect([bottomSheets, filterView.visible, datePicker.visible]).toEqual([{}, false, false]);
});

test('the last booked building stays after an expired session, but not after a logout or for another user', () => {
  const building = { id: 'tower', name: 'Tower' };
  const book = () => app.dispatch(session.setLatestBookedBuilding(building));
  // The id is what the reducer compares with pinOwner to tell whether the same user is back.
  const signIn = (id: string) => app.dispatch(session.saveTokens({ accessToken: id, id }));
  signIn('ayu');
  book();
  // Stands for an expired session: it clears the tokens but keeps pinOwner, so the next sign-in as
  // ayu returns early and leaves the building alone. For budi the ids differ, and the building is
  // cleared.
  app.dispatch(session.resetToken());
  signIn('ayu');
  expect(state().latestBookedBuilding).toEqual(building);
  app.dispatch(session.resetToken());
  signIn('budi');
  expect(state().latestBookedBuilding).toBeUndefined();
  book();
  // Here requestLogout clears the building itself, without waiting for another sign-in.
  app.dispatch(session.requestLogout(), session.resetToken());
  expect(state().latestBookedBuilding).toBeUndefined();
});

test('the profile stays if a newer one cannot be loaded', async () => {
  app.dispatch(session.saveProfile({ id: 'ayu', name: 'Ayu' }), session.requestProfile());
  // The profile was requested without inBackground, so the failure goes to handleErrors and raises
  // an alert.
  await app.reply('GET /user/myInfo', { status: 403, message: 'no' });
  expect(state().profile?.name).toBe('Ayu');
  expect(state().alert.type).toBe('SOMETHING_WENT_WRONG');
});

test('a language that the backend refuses stays, and an alert shows', async () => {
  app.dispatch(session.changeSelectedLanguage('ID'));
  await app.reply('PUT /user/myLanguage', { status: 500 });
  expect(state().selectedLanguage).toBe('ID');
  expect(state().alert.type).toBe('SOMETHING_WENT_WRONG');
});

// In the second row 2.10 is read as 2.1, which is less than 2.9. In the third, 2.9.5 is read as
// 2.9, which is equal and not newer.
test.each([
  ['3.0', '2.9', 'VERSION_UPDATE'],
  ['2.10', '2.9', undefined],
  ['2.9.5', '2.9', undefined],
])('with release %s the app %s shows the alert %s', async (configValue, installed, type) => {
  jest.mocked(appVersion).mockReturnValue(installed);
  app.dispatch(session.requestProfile());
  await app.reply('GET /user/myInfo', { status: 200, data: { id: 'ayu', email: 'a@example.com' } });
  await app.reply('GET /appmgt/configs', [{ configNameKey: 'rel-version', configValue }]);
  await app.reply('GET /user/myBirthday', { status: 200, data: { isToday: true } });
  expect(state().alert.type).toBe(type);
  expect(state().birthdayInfo?.isToday).toBe(true);
});

test('a refused logout is not sent again', async () => {
  const notRegistered = { status: 400, errorCode: 11009 };
  app.dispatch(session.requestProfile());
  await app.reply('GET /user/myInfo', notRegistered);
  // The refused profile request has led to this logout. Its own refusal has the same error code
  // but is ignored, so the count of requests stays at two.
  await app.reply('POST /user/logout', notRegistered);
  expect(app.sent).toHaveLength(2);
  expect(state().alert.primaryButtonTitle).toBe('Got It');
});

test('a push token counts as sent only when the backend has got it', async () => {
  const pushToken = { token: 'push-token' };
  for (const [status, known] of [
    [502, null],
    [200, pushToken],
  ] as const) {
    app.dispatch(session.setPushToken(pushToken));
    // Holds in both rounds: the failed first one has stored nothing, and in the second the reply
    // is still to come.
    expect(state().pushToken).toBeNull();
    await app.reply('POST /user/firebasetoken', { status }, status);
    expect(state().pushToken).toEqual(known);
  }
  expect(state().alert.show).toBe(false);
});

test('the phone forgets the push token at sign-out, before the next user has one', async () => {
  // Only the first attempt fails, so the flag stays set after signing out and the next push token
  // triggers a second attempt.
  jest.mocked(push.forgetToken).mockClear().mockResolvedValueOnce({ problem: 'unavailable' });
  await app.dispatch(session.resetToken());
  expect(state().hasOldPushToken).toBe(true);

  // Without an access token the worker would stop after forgetting and fetch no new token.
  app.dispatch(session.saveTokens({ accessToken: 'next' }));
  await app.dispatch(session.setPushToken({ token: 'of the user before' }));
  expect(push.forgetToken).toHaveBeenCalledTimes(2);
  await app.reply('POST /user/firebasetoken', { status: 200 });
  // The token dispatched above is missing here: the one body sent holds the token that was read
  // after the forgetting.
  expect(app.bodies).toEqual([{ token: 'push-token' }]);
  expect(state().hasOldPushToken).toBe(false);
});
