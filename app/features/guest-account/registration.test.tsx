/*
 * Tests the registration of a guest, which takes two requests: one for the account, then one for
 * the photo of the ID card. A shared helper fills in the whole form, and each test answers the
 * requests and checks what was sent and shown.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { press, startApp } from '@/main/testing';

import { guestAccount } from '.';

/**
 * The keys are the labels on the form, by which the helper finds each field.
 */
const typed = {
  Name: 'Budi Hartono',
  NIK: '3174051205900099',
  'Employee ID Number': 'MMT-77',
  Email: 'budi@example.com',
  Password: 'Menara@2026',
  'Partner Name': 'Mitra Menara Timur',
  'Working Location': 'Jakarta',
};

async function fillForm() {
  const app = startApp([guestAccount], {});
  await app.open({ name: 'GuestRegister' });
  // The role can only be picked once this reply has delivered it.
  await app.reply('GET /role?registerable=true', {
    status: 200,
    data: [{ id: 'partner', name: 'ROLE_PARTNER', value: 'Partner Employee' }],
  });
  for (const [label, text] of Object.entries(typed))
    fireEvent.changeText(screen.getByLabelText(label), text);
  await press(/^User Role/);
  await press('Continue');
  await press(/^Upload ID Card/);
  await press('Open Gallery');
  // Lets pending promises settle after the photo is picked, before a test goes on.
  await act(async () => undefined);
  return app;
}

/**
 * Leaves out the GET request for the roles, so that only the order of the posts is compared.
 */
const posts = (sent: string[]) => sent.filter((line) => line.startsWith('POST'));

test('after a failed photo only the photo is sent again, unless the form was changed', async () => {
  const app = await fillForm();
  await press('Register');
  // The backend gets the employee ID and the NIK in two fields each. Unlike in the login, the
  // password goes out as typed.
  expect(app.bodies[0]).toMatchObject({
    ...{ id: 'MMT-77', employeeId: 'MMT-77', nik: typed.NIK, ktp: typed.NIK, roleID: 'partner' },
    ...{ password: typed.Password, lang: 'EN' },
  });
  await app.reply('POST /user', { status: 200, data: { id: 'new' } });
  await app.reply('POST /user/new/identification', { status: 500 });
  expect(await screen.findByText('Registration failed. Please try again.')).toBeVisible();
  await press('Cancel');

  // The account exists by now and the form is unchanged, so this press goes straight to the photo.
  // The new name typed afterwards makes the next press start with the account again.
  await press('Register');
  await app.reply('POST /user/new/identification', { status: 500 });
  await press('Cancel');
  fireEvent.changeText(await screen.findByLabelText('Name'), 'Budi');
  await press('Register');
  expect(posts(app.sent)).toEqual([
    'POST /user',
    'POST /user/new/identification',
    'POST /user/new/identification',
    'POST /user',
  ]);
});

// The reply carries the same message each time. Only 10001 shows it, while the other two codes
// have texts of their own.
test.each([
  [10002, /Please wait until it gets approved/],
  [10003, /User already exists/],
  [10001, /The NIK is not known/],
])('says why it was refused with %s, and keeps the form', async (errorCode, text) => {
  const app = await fillForm();
  await press('Register');
  await app.reply('POST /user', { status: 400, errorCode, message: 'The NIK is not known.' });
  expect(await screen.findByText(text)).toBeVisible();
  await press('Close');
  expect(await screen.findByDisplayValue('Budi Hartono')).toBeVisible();
});
