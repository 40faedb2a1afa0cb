/*
 * Plays quizzes through the screens: one interrupted and resumed, one that runs out of time, and
 * one that is given up. Each test opens its own screen and ends by checking how the quiz appears
 * in the list.
 */
import type { Page } from '@playwright/test';

import { expect, press, test } from './fixtures';

/**
 * Without `exact`, a name would also match longer labels that contain it.
 */
const choose = (page: Page, name: string) => page.getByRole('radio', { name, exact: true }).click();

test('plays a quiz, goes on after a restart, and shows the ranking', async ({
  page,
  open,
  sandbox,
}) => {
  await open('QuizListContainer');
  await page.getByRole('button', { name: 'Green Office' }).click();
  await press(page, 'Join Quiz');
  const newspaper = page.getByRole('radio', { name: 'A newspaper' });
  // On a busy machine, the key can come right after the screen, which ignores it then.
  await expect(async () => {
    // The whole block is repeated until the radio is checked. Pressing Space on a checked radio
    // leaves it checked, so another round does no harm.
    await newspaper.press('Space');
    await expect(newspaper).toBeChecked({ timeout: 1000 });
  }).toPass();
  await press(page, 'Next');
  await expect(page.getByText('Question 2 of 2')).toBeVisible();

  await open('QuizListContainer');
  await page.getByRole('button', { name: 'Green Office' }).click();
  await press(page, 'Join Quiz');
  // The second visit begins at question 2, so the first answer has outlived the reopening.
  await expect(page.getByText('Question 2 of 2')).toBeVisible();
  await choose(page, 'Into the box at the reception');
  await press(page, 'Finish');
  await expect(page.getByText('2 of 2 Questions')).toBeVisible();
  await press(page, 'See Leaderboard');
  await expect(page.getByRole('heading', { name: 'Your Result' })).toBeVisible();
  await expect(page.getByText('Rank:')).toBeVisible();
  await page.goBack();
  const row = page.getByRole('button', { name: 'Green Office' });
  await expect(row).toContainText('Already Played');
  // Two questions were answered in two sittings, yet the answers go out in a single request.
  expect(sandbox.requests().filter(({ path }) => path.endsWith('/answer'))).toHaveLength(1);
});

test('hands in what there is when the phone wakes after the time limit', async ({ page, open }) => {
  // The clock is replaced before the screen opens, so that the quiz's timer runs on it from the
  // start.
  await page.clock.install();
  await open('QuizDetailsContainer', { params: { id: 'safety' } });
  await press(page, 'Join Quiz');
  await choose(page, 'Only what I wear');
  // Jumps two minutes ahead and fires due timers at most once, as after a sleep. One question of
  // four has been answered by then, hence "1 of 4".
  await page.clock.fastForward('02:00');
  await expect(page.getByText('1 of 4 Questions')).toBeVisible();
  await press(page, 'Back to Quiz List');
  await expect(page.getByRole('button', { name: 'Safety First' })).toContainText('Already Played');
});

test('leaves a question by Back, returns and gives up', async ({ page, open }) => {
  await open('QuizListContainer', { params: { quizId: 'archipelago' } });
  await press(page, 'Join Quiz');
  await expect(page.getByRole('timer')).toHaveText('No Time Limit');
  await page.goBack();
  // Two clicks without a pause would be one double click.
  await page.waitForTimeout(450);
  await press(page, 'Join Quiz');
  await expect(page.getByRole('timer')).toBeVisible();
  await press(page, 'Back');
  await press(page, 'Yes, Give Up The Quiz');
  await expect(page.getByRole('heading', { name: 'Quiz', exact: true })).toBeVisible();
  await expect(page.getByText('Gave Up')).toHaveCount(2);
});
