/*
 * Renders the app's web view over a mocked native one and plays the phone's events by calling its
 * props. The mock records reloads and the addresses it begins with. This tells two recoveries
 * apart: an iPhone reloads the same view, while Android begins a new one at the last page visited.
 */
import { render, screen } from '@testing-library/react-native';
import { act, type Ref } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';

import { WebView } from './index';

const mockReload = jest.fn();
const mockBegin = jest.fn();

jest.mock('@preeternal/react-native-cookie-manager', () => ({}));
jest.mock('react-native-webview', () => {
  const { useEffect, useImperativeHandle } = jest.requireActual<typeof import('react')>('react');
  function WebView({ ref, source: { uri } }: { ref: Ref<object>; source: { uri: string } }) {
    useImperativeHandle(ref, () => ({ reload: mockReload }));
    // Runs on mounting and when the address changes, but not on a mere render.
    useEffect(() => void mockBegin(uri), [uri]);
    return null;
  }
  return { WebView };
});

test('a page that the phone has ended comes back', () => {
  render(<WebView address="https://portal.test/news" />);
  // Looked up anew on each use, since a render brings new props and may bring another view.
  const phone = () => screen.UNSAFE_getByType(NativeWebView).props;
  act(() => phone().onNavigationStateChange({ url: 'https://portal.test/news/5' }));
  // An iPhone's view can go on.
  act(() => phone().onContentProcessDidTerminate());
  expect(mockReload).toHaveBeenCalled();
  expect(mockBegin.mock.calls).toEqual([['https://portal.test/news']]);
  // Android wants a new one.
  act(() => phone().onRenderProcessGone());
  expect(mockBegin.mock.calls[1]).toEqual(['https://portal.test/news/5']);
});
