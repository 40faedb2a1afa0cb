import type { Language } from '@/i18n';

import type { Tokens } from '../session/session-actions';
import { EnvConfig } from '../settings';
import { navigateTo } from './navigation';
import { openURL } from './open-address';
import { isPortalAddress } from './portal-address';

export interface WebViewParams {
  uri: string;
  /** The header's title until the page has its own. */
  title?: string;
  type?: 'NEWS' | 'FORM' | 'ROVIA' | 'CHATBOT';
  /** The page of an article. Back closes the screen there. On a later page it leads back to the article. */
  detailUrl?: string;
}

declare module './navigation' {
  interface Routes {
    WebViewContainer: WebViewParams;
  }
}

const openWebView = navigateTo('WebViewContainer');

/** Forms open their documents outside the app. */
export const isFormDocument = (type: WebViewParams['type'], address: string) =>
  type === 'FORM' && address.endsWith('.pdf');

/** Shows a web page inside the app. Other addresses, such as mails and calls, open outside. */
export function navigateToWebView({ uri, title, type, detailUrl }: WebViewParams) {
  // All four are given, also if undefined: otherwise a page that is open already would keep its old values.
  if (/^https?:/i.test(uri) && !isFormDocument(type, uri))
    openWebView({ uri, title, type, detailUrl });
  else void openURL(uri);
}

/** The portal signs the user in by these tokens. Other addresses get none. */
function withTokens(address: string, tokens: Tokens) {
  if (!isPortalAddress(address)) return address;
  const { userType = 'AzureUser', accessToken, refreshToken, azureToken } = tokens;
  const values = {
    userType,
    accessToken,
    refreshToken,
    azureToken: userType === 'ExternalUser' ? undefined : azureToken,
  };
  const pairs = Object.entries(values)
    .filter(([, value]) => value)
    .map(([name, value]) => `${name}=${encodeURIComponent(String(value))}`);
  const url = new URL(address);
  // Joined as text: `searchParams` would rewrite the page's own query, with "+" for blanks.
  url.search = [url.search.slice(1), ...pairs].filter(Boolean).join('&');
  return url.href;
}

const portalPage = (language: string, path: string, more?: Record<string, string>) =>
  `${EnvConfig.WEB_BASE_URL}/${language}/redirect-mobile?${new URLSearchParams({ path, ...more })}`;

export function navigateToArticles(
  tokens: Tokens,
  language: Language,
  pageID: string,
  detailUrl: string,
) {
  const address = portalPage(language.toLowerCase(), '/news-article/article-detail/', { pageID });
  navigateToWebView({ uri: withTokens(address, tokens), type: 'NEWS', detailUrl });
}

export const navigateToRoviaSurvey = (tokens: Tokens, path: string) =>
  navigateToWebView({ uri: withTokens(portalPage('en', path), tokens), type: 'ROVIA' });

export const navigateToForms = (tokens: Tokens, address: string, title?: string) =>
  navigateToWebView({ uri: withTokens(address, tokens), title, type: 'FORM' });

export const navigateToPageBuilderWithUrl = (address: string, tokens: Tokens, title?: string) =>
  navigateToWebView({
    uri: withTokens(address, tokens),
    title,
    type: isPortalAddress(address) ? 'FORM' : undefined,
  });
