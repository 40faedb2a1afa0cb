/*
 * Takes employees from the health questions to a reservation, a shuttle car and a QR code.
 * Failures are ordered from the sandbox just where a test needs them, and the screens must then
 * recover or lead elsewhere. The three tests cover the whole way for tomorrow, the code of today
 * without a connection, and who must reserve before the questions.
 */
import { expect, press, test } from './fixtures';

test('assesses tomorrow, books the shuttle car, and gives the code back', async ({
  page,
  open,
  sandbox,
}) => {
  await open('SelfAssessmentIntro', { as: 'nurul' });
  await press(page, 'Tomorrow');
  // The choice is undone if its follow-up questions cannot be loaded.
  const path = '/ert/assessment/branch';
  // The first choice of "Yes" meets this failure and is undone after the alert. The same choice
  // made again goes through.
  sandbox.order({ method: 'GET', path, httpStatus: 502, body: 'Bad' });
  await page.getByRole('radio', { name: 'Yes' }).click();
  await press(page, 'OK');
  await expect(page.getByRole('radio', { name: 'Yes' })).not.toBeChecked();
  await page.getByRole('radio', { name: 'Yes' }).click();
  await page.getByRole('radio', { name: 'Earlier' }).click();
  await page.getByRole('radio', { name: 'Not yet' }).click();
  await page.getByRole('checkbox', { name: 'None of these' }).click();
  await press(page, 'Next');
  // `exact` is needed because "No" is also the beginning of labels such as "Not yet".
  await page.getByRole('radio', { name: 'No', exact: true }).click();
  await expect(page.getByText('Question 6 of 6')).toBeVisible();
  await press(page, 'Submit');

  const book = async (route: string) => {
    await page.getByRole('radio', { name: route }).click();
    await page.getByRole('radio', { name: 'Pick Up', exact: true }).click();
    await press(page, 'Submit');
  };
  await page.getByRole('radio', { name: 'Shuttle Car' }).click();
  await press(page, 'Submit');
  await book('Bekasi - Kalimalang');
  await expect(page.getByText('Passenger Quota Limitation')).toBeVisible();
  await press(page, 'Change Shuttle Service');
  // After the full route has been refused, only the route is chosen again; "Pick Up" is not asked
  // a second time.
  await page.getByRole('radio', { name: 'Depok - Lenteng Agung' }).click();
  await press(page, 'Submit');
  await press(page, 'Confirm');
  await expect(page.getByText('06:15 AM')).toBeVisible();
  await press(page, 'Submit');

  await expect(page.getByText('06:15, 06 March 2026')).toBeVisible();
  const code = page.getByRole('img', { name: 'QR Code' });
  // The element can be visible before its picture has loaded, and its natural width is 0 until
  // then. Polling waits for the real picture, 600 pixels wide.
  await expect.poll(() => code.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBe(600);
  await press(page, 'Cancel QR Code');
  await expect(page.getByText('Your shuttle car reservation will also be canceled.')).toBeVisible();
  await press(page, 'Yes');
  await expect(page.getByText('Your QR Code has been canceled.')).toBeVisible();

  // The reserved day goes with the code; today's stays.
  await open('WFOReservationContainer', { as: 'nurul' });
  await expect(page.getByText('5th Mar 2026')).toBeVisible();
  await expect(page.getByText('6th Mar 2026', { exact: true })).toHaveCount(0);
});

test('opens the code of today from the dashboard, and shows it without a connection', async ({
  context,
  page,
  open,
  sandbox,
}) => {
  const path = '/ert/assessment/response/siti-2026-03-05/qr';
  // Ordered before the screen opens, so that the first attempt to load the code fails and "Coba
  // Lagi" has something to repeat.
  sandbox.order({ method: 'GET', path, httpStatus: 502, body: 'Bad' });
  await open('HealthDashboard', { as: 'siti', language: 'ID' });
  // The label may appear in either language and more than once; the last match is the one to
  // click.
  const tab = page.getByText('Kode QR').or(page.getByText('QR Code')).last();
  const code = page.getByRole('img', { name: /QR/ });
  await tab.click();
  await press(page, 'Coba Lagi');
  await expect(code).toBeVisible();
  await context.setOffline(true);
  await page.goBack();
  // The code has to be gone first, or its return without a connection would prove nothing.
  await expect(code).toBeHidden();
  await tab.click();
  await expect(code).toBeVisible();
  await expect(page.getByRole('alertdialog')).toBeHidden();
});

test('users who need no reservation choose the floor first, all others reserve', async ({
  page,
  open,
  sandbox,
}) => {
  const data = { healthStatus: 'GOOD' };
  sandbox.order({ method: 'GET', path: '/ert/health/myhealth', body: { status: 200, data } });
  await open('SelfAssessmentIntro', { as: 'slamet' });
  await press(page, 'Today');
  await expect(page.getByText('You have made a reservation')).toBeVisible();
  await press(page, 'Confirm');
  await expect(page.getByText(/^Question 1/)).toBeVisible();

  await open('SelfAssessmentIntro', { as: 'dewi' });
  await press(page, 'Tomorrow');
  await press(page, 'Make a Reservation');
  await expect(page.getByText('Your reservation is successful')).toBeVisible();
  await expect(page.getByText(/^Question 1/)).toBeVisible();
  await page.goBack();
  await press(page, 'Tomorrow');
  await expect(page.getByText('You have made a reservation')).toBeVisible();
  const sent = sandbox.requests().filter(({ method }) => method === 'POST');
  // "Tomorrow" was pressed twice, but one reservation was sent: the second time the existing one
  // is found.
  expect(sent.map(({ path }) => path)).toEqual(['/ert/wforeservation/whitelistuser']);

  await open('SelfAssessmentIntro', { as: 'nurul' });
  // With this answer in place of the reservations, "Make a Reservation" leads to the reservation
  // screen instead of booking at once.
  sandbox.order({ method: 'GET', path: '/ert/wforeservation', body: { status: 400 } });
  await press(page, 'Tomorrow');
  await press(page, 'Make a Reservation');
  await expect(page.getByRole('heading', { name: 'WFO Reservation' })).toBeVisible();
});
