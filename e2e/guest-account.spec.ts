/*
 * Follows a guest from registration to a changed password, and fails each step once on the way.
 * The first test leaves out the photo, then loses its upload, and compares the POST requests that
 * the sandbox has recorded. The second signs in with a wrong and a right password, and meets both
 * refusals of the password form before a change succeeds.
 */
import { expect, press, test } from './fixtures';

test('registers with a photo that arrives at the second try', async ({ page, open, sandbox }) => {
  await open('GuestLogin', { as: '' });
  await press(page, 'Register');
  const fill = (label: string, text: string) => page.getByLabel(label, { exact: true }).fill(text);
  await fill('Name', 'Budi Hartono');
  await fill('NIK', '3174051205900099');
  await fill('Employee ID Number', 'MMT-77');
  await fill('Email', 'budi@example.com');
  await page.getByTestId('REGISTER_GUEST_PASSWORD_FIELD').fill('Menara@2026');
  await fill('Partner Name', 'Mitra Menara Timur');
  await fill('Working Location', 'Jakarta');
  await press(page, /^User Role/);
  await press(page, 'Continue');

  // The fields are filled but no photo is chosen yet, so this press must end in the message, and
  // the message must be scrolled into view.
  await press(page, 'Register');
  await expect(page.getByText('Please upload both sides of the ID.')).toBeInViewport();
  // The wait has to start before the press that opens the chooser, and is awaited after it.
  // Awaited here, it would block the presses that bring the event about.
  const chooser = page.waitForEvent('filechooser');
  await press(page, /^Upload ID Card/);
  await press(page, 'Open Gallery');
  await (await chooser).setFiles('sandbox/pictures/sample/articles/security.png');
  await expect(page.getByRole('img', { name: 'Upload ID Card' })).toBeVisible();

  const answers = () => sandbox.requests().filter(({ method }) => method === 'POST');
  // The browser drops the first upload before it leaves, so the sandbox records nothing of it. The
  // POST to /user has gone through by then, and Retry has just the photo left to send.
  await page.route(/identification$/, (route) => route.abort(), { times: 1 });
  await press(page, 'Register');
  await press(page, 'Retry');
  await expect(page.getByText('You have successfully registered!')).toBeVisible();
  // The second try must not register the guest twice.
  expect(answers().map(({ path }) => path.replace(/[\w-]{36}/, ':id'))).toEqual([
    '/user',
    '/user/:id/identification',
  ]);
  await press(page, 'Close');
  await expect(page.getByRole('heading', { name: 'Login' })).toBeVisible();
});

test('signs in as a guest and changes the password', async ({ page, open, sandbox }) => {
  await open('GuestLogin', { as: '' });
  const email = page.getByTestId('LOGIN_GUEST_USERNAME_FIELD');
  const password = page.getByTestId('LOGIN_GUEST_PASSWORD_FIELD');
  await email.fill('yohana@example.com');
  await password.fill('Wrong1!!');
  await press(page, 'Login');
  await expect(page.getByText('The e-mail address or the password is wrong.')).toBeVisible();
  await press(page, 'Close');
  await password.fill('Welcome1!');
  await password.press('Enter');
  await press(page, 'Skip for now');
  await expect(page.getByText('Yohana')).toBeVisible();

  await press(page, 'Menu');
  await press(page, 'Settings');
  const again = page.getByLabel('Confirm your new password here');
  // Starts from the settings screen, where the button opens the form; on the form itself a button
  // of the same name sends it.
  const type = async (old: string) => {
    await press(page, 'Change Password');
    await page.getByLabel('Old Password').fill(old);
    await page.getByLabel('New Password', { exact: true }).fill('Menara@2026');
    await again.fill('Menara@2026');
  };
  await type('Wrong1!!');
  await again.fill('Menara@2027');
  await press(page, 'Change Password');
  await expect(page.getByText('Passwords do not match')).toBeVisible();
  await again.fill('Menara@2026');
  await press(page, 'Change Password');
  await expect(page.getByText('The old password is wrong.')).toBeVisible();
  await press(page, 'Close');
  // That leads back to the settings, as after a change.
  await type('Welcome1!');
  await press(page, 'Change Password');
  await expect(page.getByText('Password has been successfully changed.')).toBeVisible();
  await press(page, 'Close');
  await expect(page.getByRole('heading', { name: 'Settings' })).toBeVisible();
  const sent = sandbox.requests().find(({ path }) => path === '/user/password');
  // Searches the whole body as text, so the new password may not stand readable under any key.
  expect(JSON.stringify(sent?.body)).not.toContain('Menara');
});
