/*
 * Checks that points earned in a quiz reach the home screen, the point history and the rules. The
 * quiz is started and answered by direct requests, then the home screen is opened anew and its
 * balance compared with the one noted at the start.
 */
import { expect, press, test } from './fixtures';

test('shows what a quiz has earned, on home, in the history and among the rules', async ({
  page,
  open,
  sandbox,
}) => {
  const send = (action: string, data?: object) =>
    page.request.post(`${sandbox.address}/prod/cms/quiz/sports/${action}`, {
      headers: { Authorization: 'Bearer ayu' },
      data,
    });
  await open('HomeStack');
  const pill = page.getByRole('button', { name: /^[\d,]+ Point$/ });
  const before = parseInt(await pill.innerText());

  const quiz = await page.request.get(`${sandbox.address}/prod/cms/quiz/sports?myquiz=true`, {
    headers: { Authorization: 'Bearer ayu' },
  });
  // The question's id is read from the answer, while the chosen answer is fixed.
  const [{ id: questionId }] = (await quiz.json()).data.questions;
  await send('start');
  await send('answer', { answers: [{ questionId, answerId: '21' }] });

  await open('HomeStack');
  // The answer must add 20 to the noted balance: 100 before means "120 Point" now.
  await expect(pill).toHaveText(`${before + 20} Point`);
  await pill.click();
  await expect(page.getByText(`${before + 20} Points`, { exact: true })).toBeVisible();
  await page.getByRole('tab', { name: 'Gold' }).click();
  await expect(page.getByText('Top 5 Gold')).toBeVisible();

  await press(page, 'Point History');
  await expect(page.getByRole('heading', { name: '05 March' })).toBeVisible();
  await expect(page.getByText('Quiz: Sports Day Trivia')).toBeVisible();
  await press(page, 'Back');
  await press(page, 'Point Terms & Conditions');
  await expect(page.getByText('Right answer in a quiz')).toBeVisible();
  await page.getByRole('button', { name: 'Level Silver' }).click();
  await expect(page.getByText('301 - 600')).toBeVisible();
});
