/*
 * Reports a working status from the health dashboard in two situations. The first test recovers
 * from a refused check-in and then replaces the status by a leave; the second has to answer the
 * mood question before it may choose a place.
 */
import { expect, press, test } from './fixtures';

test('checks in, also when the first try fails, and changes to a leave', async ({
  page,
  open,
  sandbox,
}) => {
  await open('HealthDashboard', { as: 'ayu' });
  await press(page, 'Check-In');
  // The failure is a status of 500 inside the body. It holds for one request, so the same choice
  // succeeds when it is pressed again after the alert.
  sandbox.order({ method: 'POST', path: '/ert/working-status', body: { status: 500 } });
  await press(page, 'Work From Home');
  await press(page, 'OK');
  await press(page, 'Work From Home');
  await expect(page.getByText(/you are allowed to work from home/)).toBeVisible();

  await press(page, 'Change Working Status');
  await press(page, 'Yes');
  await press(page, 'Leave');
  await page.getByRole('radio', { name: 'Other' }).click();
  await expect(page.getByRole('button', { name: 'Submit' })).toBeDisabled();
  await page.getByRole('textbox', { name: 'Other' }).fill('Moving to a new flat');
  await press(page, 'Submit');
  await expect(page.getByText(/you are allowed to leave/)).toBeVisible();
  // The check-ins were POST requests too, so the search runs from the end to find the leave.
  expect(sandbox.requests().findLast(({ method }) => method === 'POST')?.body).toMatchObject({
    status: 'OTHER',
    reason: 'Moving to a new flat',
  });

  // Going back must lead to the dashboard with its new status, and not to the form.
  await page.goBack();
  await expect(page.getByText(/you are allowed to leave/)).toBeHidden();
  await expect(page.getByText('On Leave')).toBeVisible();
});

test('enters the mood first if it is asked for, then the working place', async ({
  page,
  open,
  sandbox,
}) => {
  // A quick user must not get past the question.
  sandbox.order({ method: 'GET', path: '/cms/mood/mymood', delayMs: 2000 });
  await open('HealthDashboard', { as: 'nadia', language: 'ID' });
  await press(page, 'Saya sehat');
  await page.getByRole('radio', { name: 'Bersemangat' }).click();
  await press(page, 'Kirim');
  await press(page, 'Bekerja dari Rumah');
  await expect(page.getByText(/Terimakasih telah melaporkan kondisi kesehatanmu/)).toBeVisible();
});
