/*
 * Reports an illness from the dashboard, answers the questions that follow, and checks both the
 * lost office day and the answers sent to the server.
 */
import { expect, press, test } from './fixtures';

test('an unwell employee answers further questions, and loses the office day', async ({
  page,
  open,
  sandbox,
}) => {
  await open('HealthDashboard', { as: 'siti' });
  await press(page, 'I’m not well');
  await page.getByRole('checkbox', { name: 'Fever' }).click();
  await expect(page.getByText('Question 1 of 4')).toBeVisible();
  await press(page, 'Next');
  await page.getByRole('radio', { name: '38 °C or more' }).click();
  await page.getByRole('radio', { name: 'Not yet' }).click();
  await page.getByRole('textbox').fill('A call tomorrow');
  await press(page, 'Submit');
  await expect(page.getByText(/^Your QR code and reservation for the day/)).toBeVisible();
  await press(page, 'OK');
  // The report has taken away the choice of today, so only working from home is left.
  await expect(page.getByRole('button', { name: 'Today' })).toHaveCount(0);
  await press(page, 'No, still WFH');
  await expect(page.getByText(/Thank you for reporting/)).toBeVisible();
  // Earlier POST requests may exist, so the last one is taken. Extra fields are ignored in the
  // comparison, but the four answers must come in this order.
  const { body } = sandbox.requests().findLast(({ method }) => method === 'POST')!;
  expect(body).toMatchObject({
    answers: [
      { answers: ['feeling-fever'], questionID: 'feeling' },
      { answers: ['temperature-high'], questionID: 'temperature' },
      { answers: ['doctor-no'], questionID: 'doctor' },
      { questionID: 'help', otherAnswer: 'A call tomorrow' },
    ],
  });
});
