/*
 * Runs `openPartnerApp` as each phone and compares the whole list of opened addresses, so their
 * order counts too.
 */
import { Platform } from 'react-native';

import { links } from '@/platform/links';

import { openPartnerApp } from './open-partner-app';

const partner = {
  uri: { android: 'https://partner.test/android', ios: 'https://partner.test/ios' },
  android: 'com.partner',
  ios: '1',
};

test.each([
  ['ios', [partner.uri.ios, 'itms-apps://apps.apple.com/app/id1']],
  ['android', [partner.uri.android, 'market://details?id=com.partner']],
] as const)('%s opens its own address, or its own store', async (phone, addresses) => {
  jest.replaceProperty(Platform, 'OS', phone);
  const open = jest.mocked(links.open);
  // Each address fails, so the loop goes on to the store. The reset also drops the calls of the
  // row before.
  open.mockReset().mockResolvedValue({ problem: 'unavailable' });
  await openPartnerApp(partner);
  expect(open.mock.calls).toEqual(addresses.map((address) => [address]));
});
