/*
 * Submits a network complaint in three rounds: empty, with an invalid phone number, and complete.
 * Each refusal must show its own message, and after the success the form may not be sent again.
 */
import { expect, press, test } from './fixtures';

test('sends a complaint once it is complete, and the same one only once', async ({
  page,
  open,
}) => {
  await open('NetworkQuality', { as: 'dimas' });
  await press(page, 'Submit');
  await expect(page.getByText('*This field is required.')).toHaveCount(2);
  await expect(page.getByText('Please select the dates')).toBeVisible();

  await page.getByTestId('NETWORK_QUALITY_ADDRESS').fill('Tower, floor 21');
  await page.getByTestId('NETWORK_QUALITY_COMPLAINT').fill('Calls break off');
  for (const id of ['NETWORK_QUALITY_FROM_DATE', 'NETWORK_QUALITY_TO_DATE']) {
    await page.getByTestId(id).click();
    // No day is picked, so Apply takes the one the sheet proposes.
    await press(page, 'Apply');
  }
  const mobile = page.getByTestId('NETWORK_QUALITY_MOBILE');
  // The plus sign in the middle is the fault: the same digits without it are accepted.
  await mobile.fill('0812+555');
  await press(page, 'Submit');
  await expect(page.getByText('Invalid phone number is entered.')).toBeVisible();
  await mobile.fill('0812555');
  await press(page, 'Submit');
  await expect(page.getByText('Thank you, your feedback has been sent.')).toBeVisible();
  await press(page, 'Close');
  await expect(page.getByRole('button', { name: 'Submit' })).toBeDisabled();
});
