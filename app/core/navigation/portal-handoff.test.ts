/*
 * Calls the navigators with tokens and reads the address from the action that reaches the spied
 * `dispatch`, or from the mocked `links.open` where a page leaves the app. No screen really opens.
 */
import { links } from '@/platform/links';

import type { Tokens } from '../session/session-actions';
import { EnvConfig } from '../settings';
import { navigationRef } from './navigation';
import {
  navigateToArticles,
  navigateToForms,
  navigateToPageBuilderWithUrl,
  navigateToWebView,
} from './portal-handoff';

/**
 * The "+" tests the encoding: left bare in a query it can be read as a blank, so `a+1` has to
 * arrive as `a%2B1`.
 */
const company: Tokens = { accessToken: 'a+1', refreshToken: 'r', azureToken: 'z' };
/**
 * It still holds an `azureToken`, which must be absent from the guest's address.
 */
const guest: Tokens = { ...company, userType: 'ExternalUser' };
const all = 'userType=AzureUser&accessToken=a%2B1&refreshToken=r&azureToken=z';

// Tokens go after the page's own query and before its "#" part, and that query keeps its `%20`.
test.each([
  ['the portal', () => navigateToForms(company, 'https://portal.test/form'), `/form?${all}`],
  [
    'a page with a query and a place of its own',
    () => navigateToPageBuilderWithUrl('https://portal.test/page?q=a%20b#top', company),
    `/page?q=a%20b&${all}#top`,
  ],
  [
    'an article for a guest',
    () => navigateToArticles(guest, 'ID', '7', ''),
    '/id/redirect-mobile?path=%2Fnews-article%2Farticle-detail%2F&pageID=7&userType=ExternalUser&accessToken=a%2B1&refreshToken=r',
  ],
  ['another site', () => navigateToForms(company, 'https://evil.test/portal.test'), undefined],
])('%s gets only the tokens that it may have', (_, open, expected) => {
  EnvConfig.WEB_BASE_URL = 'https://portal.test';
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  const dispatch = jest.spyOn(navigationRef, 'dispatch').mockReturnValue();
  open();
  expect(dispatch).toHaveBeenLastCalledWith(
    expect.objectContaining({
      payload: expect.objectContaining({
        params: expect.objectContaining({
          uri: expected ? `https://portal.test${expected}` : 'https://evil.test/portal.test',
        }),
      }),
    }),
  );
});

test('a form that is a PDF opens outside the app', () => {
  const dispatch = jest.spyOn(navigationRef, 'dispatch').mockClear();
  navigateToForms(company, 'https://files.test/claim.pdf');
  expect(dispatch).not.toHaveBeenCalled();
  expect(links.open).toHaveBeenCalledWith('https://files.test/claim.pdf');
  // The tests below expect no call of `links.open` at all, so this one must not be left over.
  jest.mocked(links.open).mockClear();
});

// None of these is a web address, so each goes to `openURL`, which refuses it: two for their
// schemes, the empty one for having none.
test.each(['javascript:alert(1)', 'intent://scan/#Intent;end', ''])(
  'never shows %s as a page',
  (uri) => {
    const dispatch = jest.spyOn(navigationRef, 'dispatch').mockClear();
    navigateToWebView({ uri });
    expect(dispatch).not.toHaveBeenCalled();
    expect(links.open).not.toHaveBeenCalled();
  },
);
