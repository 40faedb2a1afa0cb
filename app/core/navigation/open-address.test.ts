/*
 * Passes addresses with blanks, a chat and a map to the openers, and compares the last call of the
 * mocked `links.open` with the expected address.
 */
import { links } from '@/platform/links';

import { openMap, openURL, openWhatsAppDirectly } from './open-address';

const opened = () => jest.mocked(links.open).mock.lastCall;

test.each([
  ['tel:+62 812 345', 'tel:+62812345'],
  ['https://portal.test/Cuti 2026%25.pdf ', 'https://portal.test/Cuti%202026%25.pdf'],
])('opens "%s", which was written with blanks', async (written, address) => {
  await openURL(written);
  expect(opened()).toEqual([address]);
});

test.each([
  [() => openWhatsAppDirectly('0812 345', 'R&D?'), 'https://wa.me/62812345?text=R%26D%3F'],
  [
    () => openMap({ name: 'Toko', latitude: -6.2, longitude: 106.8 }),
    'https://www.openstreetmap.org/?mlat=-6.2&mlon=106.8#map=17/-6.2/106.8',
  ],
])('where an app is missing, a page opens: %#', async (open, page) => {
  // Only the first call fails, the one for the app. The second, for the page, gets the mock's
  // usual answer.
  jest.mocked(links.open).mockResolvedValueOnce({ problem: 'unavailable' });
  await open();
  expect(opened()).toEqual([page]);
});
