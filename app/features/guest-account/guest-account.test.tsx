/*
 * Tests the password encoding, the registration rules, the login and the forgotten password. The
 * screen tests start the app with chosen features, type and press as a user would, and answer each
 * request by hand through `app.reply`. They then check the visible texts, the places visited and
 * the bodies sent.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { onboardingCompleted, savePin } from '@/core/session/session-actions';
import { signIn } from '@/features/sign-in';
import { press, startApp } from '@/main/testing';

import { guestAccount } from '.';
import { encode } from './ascii85';
import { areRight, type Texts } from './registration-rules';
import GuestLoginContainer from './screens/GuestLoginContainer';

const features = [guestAccount, signIn];
const LOGIN = 'POST /user/loginById';

// The cases cover no bytes, one full group of four, an incomplete group and a group of zeros.
// "sure." has five bytes, so three are added, ten characters result and the last three are cut
// off, which leaves seven.
test.each([
  ['', ''],
  ['Man ', '9jqo^'],
  ['sure.', 'F*2M7/c'],
  ['\0\0\0\0', 'z'],
  ['Welcome1!', "=(Q2XDf'&?+T"],
])('writes %j as the backend wants it', (text, written) => expect(encode(text)).toBe(written));

/**
 * The cases below change at most one of these texts, so a wrong result points to a single rule.
 */
const complete: Texts = {
  name: 'Budi Hartono',
  nik: '3174051205900099',
  employeeId: 'MMT-77',
  email: 'budi@example.com',
  password: 'Menara@2026',
  partnerName: 'Mitra Menara Timur',
  workplace: 'Jakarta',
};

// The NIK here has 15 digits instead of 16, and the password lacks a special character. Texts of
// spaces alone count as blank.
test.each<[Partial<Texts>, boolean]>([
  [{}, true],
  [{ name: 'Budi 2' }, false],
  [{ nik: '317405120590009' }, false],
  [{ employeeId: '  ' }, false],
  [{ password: 'Menara2026' }, false],
  [{ email: 'budi@example' }, false],
  [{ workplace: ' ' }, false],
])('a registration with %j is complete: %s', (change, expected) =>
  expect(areRight({ ...complete, ...change })).toBe(expected),
);

const typeLogin = (password = 'Welcome1!') => {
  // The space at the end is deliberate: the body expected further down has the address without it.
  fireEvent.changeText(screen.getByLabelText('Email address'), 'yohana@example.com ');
  fireEvent.changeText(screen.getByLabelText('Password'), password);
};

describe('the login', () => {
  test.each([
    [400, 11001],
    // For a company user, these codes would end the sign-in.
    [401, 11005],
    [401, 11009],
    [403, 11009],
  ])('tells why it was refused with %s, %s', async (status, errorCode) => {
    const app = startApp(features, {});
    await app.open({ name: 'GuestLogin' });
    // Too short for a new password, but the login must send it all the same and leave the verdict
    // to the backend.
    typeLogin('short');
    await press('Login');
    await app.reply(LOGIN, { status, errorCode, message: 'Ask your partner manager.' });
    expect(await screen.findByText('Ask your partner manager.')).toBeVisible();
    await press('Close');
    expect(await screen.findByDisplayValue('yohana@example.com')).toBeVisible();
  });

  // A single space counts as no password.
  test('sends nothing without a password, and says so', async () => {
    const app = startApp(features, {});
    app.show(<GuestLoginContainer />);
    typeLogin(' ');
    await press('Login');
    expect(screen.getByText('*This field is required.')).toBeVisible();
    expect(app.sent).toEqual([]);
  });

  const guest = { accessToken: 'a', id: 'yohana', userType: 'ExternalUser' } as const;
  // Each case names the user known from before, a choice made in that state and the place expected
  // after the login. The reply is for yohana each time, so the choice made under ayu's id must not
  // spare her the question.
  test.each([
    ['to the lock of the own PIN', 'yohana', savePin('record'), 'DualAuthLogin'],
    ['home when the question was answered before', 'yohana', onboardingCompleted(), 'HomeStack'],
    ['to the question after somebody else', 'ayu', onboardingCompleted(), 'DualAuthLogin'],
  ])('leads %s', async (_, last, choice, place) => {
    const app = startApp(features, { ...guest, id: last });
    // The sagas have to be listening before the choice is dispatched, or they would miss it.
    await app.workersReady();
    app.dispatch(choice);
    app.show(<GuestLoginContainer />);
    typeLogin();
    await press('Login');
    await app.reply(LOGIN, { status: 200, data: guest });
    expect(app.visited).toEqual([place]);
    expect(app.bodies).toEqual([
      { deviceID: '', userID: 'yohana@example.com', password: encode('Welcome1!') },
    ]);
    // Not even the encoded password may remain in the store after the login.
    expect(JSON.stringify(app.getState())).not.toContain(encode('Welcome1!'));
  });
});

// A refusal with 400 must read just like a success, so the page does not reveal whether an address
// has an account. Only a failure of the server gets a different text.
test.each([
  [200, /If we have an account/],
  [400, /If we have an account/],
  [500, /Do try again later/],
])('a forgotten password answered with %s', async (status, text) => {
  const app = startApp(features, {});
  await app.open({ name: 'ForgotPassword' });
  fireEvent.changeText(screen.getByLabelText('Email Address'), 'someone@example.com');
  await press('Send');
  await app.reply('POST /user/resetpassword', { status, message: 'Nobody has this address.' });
  expect(await screen.findByText(text)).toBeVisible();
});
