/*
 * Takes the health dashboard through failures that the user can mend on the spot. One test answers
 * the questions of an emergency and submits them twice, because the first answer is an error. The
 * other loads today's status again after a failed call, and then checks that an earlier vaccine
 * answer is not used again.
 */
import { expect, test } from './fixtures';

test('reports an emergency, also when the first try fails', async ({ page, open, sandbox }) => {
  await open('HealthDashboard', { as: 'ratna' });
  await page.getByTestId('EMERGENCY_SITUATION_BUTTON_YES').click();
  // However far down the card begins, the next question is to be seen.
  const question = page.getByText('What kind of emergency situation do you have?');
  // The page may still be scrolling, so the position is measured repeatedly until the question's
  // top edge is less than 500 pixels from the top of the window.
  await expect.poll(async () => (await question.boundingBox())?.y).toBeLessThan(500);
  // Answers one question: opens the list, takes the last element with exactly this text, confirms
  // the choice and moves on to the next question.
  const choose = async (name: string) => {
    await page.getByText('Please Select').click();
    await page.getByText(name, { exact: true }).last().click();
    await page.getByRole('button', { name: 'Continue' }).click();
    await page.getByRole('button', { name: 'Next' }).click();
  };
  await choose('Fire');
  await choose('Yes, and I need help');
  await page.getByRole('checkbox', { name: 'A place to stay' }).click();
  await page.getByRole('checkbox', { name: 'Other' }).click();
  await page.getByRole('textbox', { name: 'Other' }).fill('Blankets');

  sandbox.order({ method: 'POST', path: '/ert/emergency', body: { status: 500 } });
  await page.getByRole('button', { name: 'Submit' }).click();
  await page.getByRole('button', { name: 'OK' }).click();
  await page.getByRole('button', { name: 'Submit' }).click();
  await expect(page.getByText('for submitting your status.')).toBeInViewport();
  expect(sandbox.requests().findLast(({ method }) => method === 'POST')?.body).toMatchObject({
    disasterCode: 'FIRE',
    needs: ['SHELTER', 'OTHERS'],
    others: 'Blankets',
  });
});

test("shows that today's status could not be loaded, and loads it again", async ({
  page,
  open,
  sandbox,
}) => {
  // Here the HTTP status itself is an error and the body is plain text, unlike the failed
  // submission above, whose error stands in the body.
  sandbox.order({ method: 'GET', path: '/ert/health/myhealth', httpStatus: 502, body: 'Bad' });
  await open('HealthDashboard', { as: 'dewi', language: 'ID' });
  await page.getByRole('button', { name: 'Coba Lagi' }).click();
  await page.getByRole('button', { name: 'Saya sehat' }).click();
  await expect(page.getByText('Maaf, Anda belum memperbarui Status Vaksin Anda.')).toBeVisible();

  // After the family page, the old answer no longer counts.
  await page.getByRole('button', { name: 'Buka Family Member' }).click();
  await expect(page.getByRole('heading', { name: 'Anggota Keluarga' })).toBeVisible();
  const body = { status: 200, data: { allowed: true } };
  const path = '/family/myFamily/vaccine-status';
  // The new answer allows what the first one refused, and comes 1.5 seconds late. An app that
  // reused the old answer would show the vaccine message again instead of the working places.
  sandbox.order({ method: 'GET', path, delayMs: 1500, body });
  await page.getByRole('button', { name: 'Kembali' }).click();
  await page.getByRole('button', { name: 'Saya sehat' }).click();
  await expect(page.getByRole('button', { name: 'Bekerja dari Rumah' })).toBeVisible();
});
