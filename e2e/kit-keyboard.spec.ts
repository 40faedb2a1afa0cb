/*
 * Goes through whole tasks without a mouse: booking a room, downloading documents, searching and
 * changing the language. The helpers press Tab until the wanted element has the focus, then Enter,
 * so an element that Tab cannot reach fails the test. Between the steps the tests check where the
 * focus lands: on a new screen itself or its search box, and after closing on the button that
 * opened it.
 */
import type { Page } from '@playwright/test';

import { expect, press, test } from './fixtures';

/** Walks by Tab to what has this role and name, as someone without a mouse does. */
async function tabTo(page: Page, role: 'button' | 'radio' | 'tab' | 'textbox', name: string) {
  const goal = page.getByRole(role, { name }).first();
  // Waits for the element first, since Tab could otherwise run past its place before it is drawn.
  await expect(goal).toBeVisible();
  // The number of stops on the way need not be known. Each try presses Tab once and looks for just
  // a millisecond, with no pause between tries. An element that already has the focus is left by
  // the first Tab and reached again after a full round.
  await expect(async () => {
    await page.keyboard.press('Tab');
    await expect(goal).toBeFocused({ timeout: 1 });
  }).toPass({ intervals: [0] });
}

/**
 * Takes the names in order, so each button may be one that the press before has brought up.
 */
async function choose(page: Page, ...names: string[]) {
  for (const name of names) {
    await tabTo(page, 'button', name);
    await page.keyboard.press('Enter');
  }
}

/**
 * The name must match exactly, because "Meeting Room" is also part of "Find a Meeting Room".
 */
const screen = (page: Page, name: string) => page.getByRole('main', { name, exact: true });

test('finds and books a room by keyboard alone', async ({ page, open }) => {
  await open('HomeStack', { as: 'dimas' });
  await choose(page, 'Meeting Room');
  // A new screen takes the focus, and screen readers read its name.
  await expect(screen(page, 'Meeting Room')).toBeFocused();
  await expect(page).toHaveTitle('Meeting Room – New Vireon');
  await tabTo(page, 'tab', 'Upcoming Booking');
  // Within the tabs the arrow moves both the choice and the focus, so the next tab is selected
  // without Enter.
  await page.keyboard.press('ArrowRight');
  const history = page.getByRole('tab', { name: 'Booking History', selected: true });
  await expect(history).toBeFocused();
  await choose(page, 'Find a Meeting Room');
  await expect(screen(page, 'Find a Meeting Room')).toBeFocused();

  await choose(page, 'Date', '6 March 2026', 'Apply');
  // The focus returns to the button that opened the calendar, whose name now contains the chosen
  // date.
  await expect(page.getByRole('button', { name: 'Date, 06/03/2026' })).toBeFocused();
  await tabTo(page, 'textbox', 'Building');
  await page.keyboard.type('tower');
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('Enter');
  await choose(page, 'Submit', 'Rinjani', 'Make a Booking');
  await expect(screen(page, 'Make a Booking')).toBeFocused();

  await tabTo(page, 'textbox', 'Meeting Name');
  await page.keyboard.type('Plan');
  await choose(page, 'Start time', '+1:00', 'Apply', 'End time', '+1:00', '+0:15', 'Apply');
  await choose(page, 'Confirm', 'Yes');
  await expect(page.getByText('Booking is done successfully')).toBeVisible();
  // The result screen has to take the focus as well, whatever its name is.
  await expect(page.getByRole('main')).toBeFocused();
});

test('selects and downloads documents by keyboard alone', async ({ page, open }) => {
  await open('FolderContainer', {
    params: { folderId: 'doc-22', folderName: 'Safety Bulletins' },
  });
  await tabTo(page, 'button', 'Safety Bulletin 2023-04');
  // Space on the first document starts the selection. From then on Enter adds a document to it, as
  // the count of 2 shows.
  await page.keyboard.press('Space');
  await expect(page.getByText('1 Selected')).toBeVisible();
  await choose(page, 'Safety Bulletin 2023-05');
  await expect(page.getByText('2 Selected')).toBeVisible();
  await choose(page, 'Download File');
  await expect(page.getByText('Safety Bulletins.zip')).toBeVisible();
});

test('turns a wheel by the arrow keys, and chooses by Enter', async ({ page, open }) => {
  await open('CreateSessionContainer', { as: 'dimas' });
  await choose(page, 'Location');
  await expect(page.getByRole('spinbutton', { name: 'Location' })).toBeFocused();
  await page.keyboard.press('ArrowDown');
  // Enter closes the wheel with the value it stands on, and the focus goes back to the button,
  // which now shows that value.
  await page.keyboard.press('Enter');
  await expect(page.getByRole('button', { name: 'Location, Offline - Kivo' })).toBeFocused();
});

test('comes back from a search, whose box took the focus, to where it was', async ({
  page,
  open,
}) => {
  await open('HomeStack');
  // The second time, the screen is there at once, and so is its focus.
  for (const key of ['Enter', 'Space']) {
    await tabTo(page, 'button', 'Search');
    await page.keyboard.press(key);
    await expect(page.getByRole('searchbox')).toBeFocused();
    await page.goBack();
    // The search box had taken the focus for itself, so the button must be remembered from before
    // the screen opened.
    await expect(page.getByRole('button', { name: 'Search', exact: true })).toBeFocused();
  }
});

test('changes the language by keyboard alone, and comes back to where it was', async ({
  page,
  open,
}) => {
  await open('HomeStack', { as: 'dimas' });
  await choose(page, 'Menu', 'Settings');
  await expect(screen(page, 'Settings')).toBeFocused();
  await choose(page, 'Back');
  await expect(page.getByRole('button', { name: 'Settings' })).toBeFocused();
  // Pressed without Tab, because the focus already stands on Settings; a Tab would leave it.
  await page.keyboard.press('Enter');
  await choose(page, 'Language');
  await tabTo(page, 'radio', 'English');
  // In a group of radio buttons the arrow also selects, so one step up from English chooses the
  // other language.
  await page.keyboard.press('ArrowUp');
  await choose(page, 'Apply');
  await expect(page.locator('html')).toHaveAttribute('lang', 'id');
});

test.describe('where motion is welcome', () => {
  test.use({ reducedMotion: 'no-preference' });

  test('a screen that an alert opens takes the focus', async ({ page, open }) => {
    await open('HomeStack');
    // The drawer stays open below.
    for (const name of ['Menu', 'E-Market & Auction', 'E-Market', 'See Details'])
      await press(page, name);
    await expect(screen(page, 'Market Terms')).toBeFocused();
  });
});
