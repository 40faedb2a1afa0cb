/*
 * Tests the screen without a real web page. `openNetwork` renders it and returns two functions
 * that play the page's part by calling the web view's handlers. The last test runs the start
 * script itself against a hand-made window and document.
 */
import { screen } from '@testing-library/react-native';
import { act } from 'react';

import { EnvConfig } from '@/core/settings';
import { startApp } from '@/main/testing';
import { links } from '@/platform/links';
import { WebView } from '@/platform/web-view';

import { startScript } from './page-scripts';
import YammerContainer from './screens/YammerContainer';

function openNetwork() {
  startApp([]).show(<YammerContainer />);
  // Looks the props up for each call, because the handlers change with each render and an old one
  // would see old tabs.
  const view = () => screen.UNSAFE_getByType(WebView).props;
  return {
    tell: (message: string) => act(() => view().onMessage(message)),
    leadTo: (address: string) =>
      act(() => view().onPage({ address, title: '', loading: false, canGoBack: true })),
  };
}

const main = `${EnvConfig.SOCIAL_NETWORK_URL}/main`;
/**
 * The bar appears a second after the main page, so this waits for up to three.
 */
const findBar = () => screen.findByRole('button', { name: 'Feed' }, { timeout: 3000 });

test('keeps the tab bar from the feed to the inbox, and nowhere else', async () => {
  const { tell, leadTo } = openNetwork();
  leadTo(`${main}/feed`);
  tell('toolbarVisible');
  expect(await findBar()).toBeVisible();
  leadTo(`${main}/inbox`);
  expect(screen.getByRole('button', { name: 'Feed' })).toBeVisible();
  // A thread is "further", not "main", so the bar goes without a delay.
  leadTo(`${main}/threads/1`);
  expect(screen.queryByRole('button', { name: 'Feed' })).toBeNull();
});

test('opens an external address once, outside the app', () => {
  const { leadTo } = openNetwork();
  leadTo(`${main}/feed`);
  leadTo('https://example.com/towers');
  leadTo('https://example.com/towers');
  expect(links.open).toHaveBeenCalledTimes(1);
});

test('the page tells that its toolbar is there, also to Android, whose function names no parameter', () => {
  jest.useFakeTimers();
  const postMessage = jest.fn();
  expect(postMessage).toHaveLength(0);
  const element = {};
  const page = {
    createElement: () => element,
    querySelector: () => element,
    head: { append() {} },
  };
  new Function('window', 'document', startScript)({ ReactNativeWebView: { postMessage } }, page);
  // The bridge is found after 200 ms and the toolbar 1000 ms later, so 1200 in all. The badge and
  // dialog checks, which start later, are not reached.
  jest.advanceTimersByTime(1500);
  jest.useRealTimers();
  expect(postMessage).toHaveBeenCalledWith('toolbarVisible');
});
