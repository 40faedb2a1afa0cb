/*
 * Checks `isPortalAddress` against two allowed origins, set again before each test because the
 * last test overwrites one.
 */
import { EnvConfig } from '../settings';
import { isPortalAddress } from './portal-address';

beforeEach(() => {
  EnvConfig.WEB_BASE_URL = 'https://portal.example.com/web';
  // The slash at the end does not matter: a setting is reduced to its origin before it is
  // compared.
  EnvConfig.PORTAL_ORIGINS = ['https://forms.example.com/'];
});

// The parsed host decides. What stands before "@" is a user name, and "\" is read as "/", so both
// of those rows lead to evil.test.
test.each([
  ['https://portal.example.com/en/page?id=1', true],
  ['HTTPS://PORTAL.example.com', true],
  ['https://forms.example.com/a', true],
  ['http://portal.example.com', false],
  ['https://portal.example.com.evil.test', false],
  ['https://portal.example.com@evil.test', false],
  ['https://evil.test/https://portal.example.com', false],
  ['https://evil.test\\@portal.example.com', false],
  ['javascript:alert("https://portal.example.com")', false],
  ['/en/page', false],
  ['', false],
])('%s gets the tokens: %s', (address, expected) => {
  expect(isPortalAddress(address)).toBe(expected);
});

test('without a portal, no address gets the tokens', () => {
  EnvConfig.WEB_BASE_URL = '';
  expect(isPortalAddress('')).toBe(false);
  // A setting without its scheme has no origin. Neither has a mail address: the two must not count as equal.
  EnvConfig.WEB_BASE_URL = 'portal.example.com:8443';
  expect(isPortalAddress('mailto:eve@evil.test')).toBe(false);
});
