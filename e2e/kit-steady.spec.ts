/*
 * Measures whether three screens keep their layout while their data trickles in. Before each
 * opening, the sandbox is told to delay certain GET answers; the test then waits for content that
 * belongs to the filled screen and sums up the shifts with `shift`. Each sum must stay below 0.05.
 */
import { expect, test } from './fixtures';

const search = {
  selectedType: 'INTERNAL',
  date: '2026-03-05',
  building: { id: 'tower', name: 'Kivo Belora Tower' },
} as const;

/** The browser's layout shift since the page was opened. */
const shift = () =>
  new Promise<number>((resolve) => {
    // Playwright runs this function inside the browser, so it cannot use anything from the
    // surrounding file.
    let sum = 0;
    const add = (entries: PerformanceEntryList) =>
      entries.forEach((entry) => (sum += (entry as unknown as { value: number }).value));
    const observer = new PerformanceObserver((list) => add(list.getEntries()));
    // `buffered` also delivers shifts from before the observer existed. They arrive
    // asynchronously, which is why the result waits 200 ms.
    observer.observe({ type: 'layout-shift', buffered: true });
    setTimeout(() => resolve(sum), 200);
  });

test('nothing jumps when answers come late, one by one', async ({ page, open, sandbox }) => {
  const late = (path: string, delayMs: number) => sandbox.order({ method: 'GET', path, delayMs });

  late('/cms/mood/mymood', 300);
  late('/ert/emergency/status', 600);
  late('/ert/wfo/dashboard', 900);
  await open('HealthDashboard', { as: 'ratna' });
  await expect(page.getByText('Contact this number if you need any help')).toBeAttached();
  // Outlasts the longest delay of 900 ms, so all three answers can arrive before measuring.
  await page.waitForTimeout(1000);
  expect(await page.evaluate(shift)).toBeLessThan(0.05);

  late('/notification/countMyNotification', 500);
  await open('NotificationsContainer');
  await expect(page.getByRole('tab', { name: 'General' })).toBeVisible();
  await expect(page.getByText('Welcome to our circle of mentors')).toBeVisible();
  expect(await page.evaluate(shift)).toBeLessThan(0.05);

  const params = { id: 'toba', floor: '12', capacity: 6, search };
  late('/cms/meeting-room/config/MAX_BOOKING_HOURS', 500);
  await open('MeetingRoomMakeReservationContainer', { params });
  await expect(page.getByText('Maximum booking time is 4 hrs')).toBeVisible();
  expect(await page.evaluate(shift)).toBeLessThan(0.05);
});
