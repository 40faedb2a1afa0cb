/*
 * Checks the page that shows web content, by playing both the web view and the backend. `openPage`
 * draws the container by itself, which is enough for titles, links and what happens on closing.
 * Tests about closing or going back open it as a screen above another one instead, through the
 * `webView` feature. The tests then call the handlers that the container gave to `WebView`, as the
 * real view would, and look at the headings, the open screens and the requests sent.
 */
import { act, screen } from '@testing-library/react-native';

import { Text } from '@/components/text/Typography';
import { setClock } from '@/core/clock';
import { navigateToRoviaLandingPage } from '@/core/navigation/destinations';
import { pressBack, type Routes } from '@/core/navigation/navigation';
import type { WebViewParams } from '@/core/navigation/portal-handoff';
import { saveProfile } from '@/core/session/session-actions';
import type { Feature } from '@/core/store/feature';
import { home } from '@/features/home';
import { outletVisits } from '@/features/outlet-visits';
import { feedback } from '@/platform/feedback';
import { links } from '@/platform/links';
import { WebView } from '@/platform/web-view';
import type { WebViewProps } from '@/platform/web-view/types';

import { openScreens, press, startApp } from './testing';
import WebViewContainer from './WebViewContainer';

/**
 * The leading zeros matter: feedback expects the number 123, while the chat contact is found by
 * the full `000123`. The name is split into first and last name for the chat vendor.
 */
const ayu = { id: 'ayu', name: 'Ayu Lestari', employeeId: '000123', mobilePhone: '+62 1' };

async function openPage(params: WebViewParams) {
  const app = startApp([home, outletVisits]);
  // A saga misses actions from before it started, so the workers have to be ready before anything
  // is dispatched.
  await app.workersReady();
  app.dispatch(saveProfile(ayu));
  const { unmount } = app.show(<WebViewContainer route={{ params }} />);
  // Reads the props anew at each call, so the handlers are those of the latest drawing.
  const view = () => screen.UNSAFE_getByType(WebView).props as WebViewProps;
  const visit = (address: string, canGoBack = true) =>
    act(() => view().onPage?.({ address, title: '', loading: false, canGoBack }));
  return { ...app, close: unmount, view, visit };
}

// Some tests count calls or expect none, so calls from the test before must not add up.
beforeEach(() => jest.clearAllMocks());

test('an article takes its title from the portal, and tells that it was read', async () => {
  const page = await openPage({ uri: 'https://portal.test/a', type: 'NEWS' });
  const tell = (message: string) => act(() => page.view().onMessage?.(message));
  tell('{"type":"headerTextVisible","value":"Town Hall"}');
  // Hiding the header text must not take the title away again. Of the next two messages, `null` is
  // valid JSON without a `type`, and the last cannot be parsed: neither may crash the page or
  // change its title.
  tell('{"type":"headerTextHidden"}');
  tell('null');
  tell('no JSON');
  expect(screen.getByRole('heading', { name: 'Town Hall' })).toBeVisible();
  page.close();
  const told = { ViewedNewsArticle: true, Employee_ID: 123 };
  expect(feedback.setParameters).toHaveBeenCalledWith(told);
});

// The columns are the kind of page, the address, what `mayOpen` returns and how often `links.open`
// is called.
test.each([
  ['FORM', 'https://portal.test/a.pdf', false, 1],
  ['FORM', 'https://portal.test/a.pdf?download=1', true, 0],
  ['NEWS', 'https://portal.test/a.pdf', true, 0],
  [undefined, 'tel:123', true, 1],
  [undefined, 'intent://scan/#Intent;end', true, 0],
] as const)(
  'in a page of the kind %s, %s stays inside: %s',
  async (type, address, stays, calls) => {
    const page = await openPage({ uri: 'https://portal.test/', type });
    page.visit('https://portal.test/');
    expect(page.view().mayOpen?.(address)).toBe(stays);
    expect(links.open).toHaveBeenCalledTimes(calls);
  },
);

/**
 * Mounts the container as the one screen of a small feature, so that it can be opened by its route
 * name and closed again.
 */
const webView: Feature<Pick<Routes, 'WebViewContainer'>> = {
  contents: async () => ({ default: { screens: { WebViewContainer: () => WebViewContainer } } }),
};

// Both cases ask for the same document and differ only in the second argument of `mayOpen`.
// Without it the form closes and no heading is left. With the address of a page that holds the
// document, the form stays.
test.each([
  ['leads on to a document closes', undefined, 0],
  ['holds a document stays open', 'https://portal.test/', 1],
])('a form that %s', async (_, holder, count) => {
  const app = startApp([outletVisits, webView]);
  const params = { uri: 'https://portal.test/', type: 'FORM', title: 'Leave' } as const;
  await app.open({ name: 'RoviaLandingPage' }, { name: 'WebViewContainer', params });
  const { mayOpen } = screen.UNSAFE_getByType(WebView).props as WebViewProps;
  act(() => void mayOpen?.('https://portal.test/a.pdf', holder));
  expect(screen.queryAllByRole('heading', { name: 'Leave' })).toHaveLength(count);
});

// `canGoBack` is true, so the arrow steps back within the web view and the heading stays. The back
// key ignores that history and closes the screen at once.
test('the arrow goes back through the pages of an article, the back key leaves it', async () => {
  const app = startApp([outletVisits, webView]);
  const uri = 'https://portal.test/town-hall';
  const params = { uri, type: 'NEWS', title: 'News', detailUrl: uri } as const;
  await app.open({ name: 'RoviaLandingPage' }, { name: 'WebViewContainer', params });
  const { onPage } = screen.UNSAFE_getByType(WebView).props as WebViewProps;
  const address = 'https://portal.test/check-up';
  act(() => onPage?.({ address, title: '', loading: false, canGoBack: true }));
  await press('Back');
  expect(screen.getByRole('heading', { name: 'News' })).toBeVisible();
  act(() => void pressBack());
  expect(screen.queryByRole('heading', { name: 'News' })).toBeNull();
});

describe('a survey that has been sent', () => {
  // Opens the survey above the details of its visit, whose data must be in the store first.
  // Nothing counts as sent until `finish` reports the address that the portal redirects to.
  async function openSurvey() {
    const app = startApp([outletVisits, webView]);
    const visit = { id: '7', roID: '8', scheduleDate: '2026-03-05' };
    app.dispatch({ type: 'ROVIA/SET_SCHEDULE_DETAIL', payload: visit });
    const params = {
      uri: 'https://portal.test/?path=/feedback/ro-survey/7',
      type: 'ROVIA',
    } as const;
    await app.open({ name: 'RoviaDetailBookedContainer' }, { name: 'WebViewContainer', params });
    const { onPage } = screen.UNSAFE_getByType(WebView).props as WebViewProps;
    const address = 'https://portal.test/feedback/redirect';
    const page = { address, title: '', loading: false, canGoBack: true };
    // Reports the last page twice in a row. `sendSurvey` expects a single request all the same, so
    // the end of a survey must be handled only once.
    return { ...app, finish: () => act(() => [page, page].forEach((each) => onPage?.(each))) };
  }
  async function sendSurvey() {
    const app = await openSurvey();
    app.finish();
    expect(app.sent).toHaveLength(1);
    return app;
  }

  test('brings the visit up to date', async () => {
    const app = await sendSurvey();
    // The date is one day later than the stored one, so `06/03/2026` on the screen can only come
    // from this reply.
    const data = { id: '7', roID: '8', scheduleDate: '2026-03-06' };
    await app.reply('GET /cms/ro-schedule/7', { status: 200, data });
    // The outlet cannot be found, which must not keep the new date of the visit from showing.
    await app.reply('GET /cms/retail-outlet/8', { status: 404 });
    expect(await screen.findByText('06/03/2026')).toBeVisible();
    expect(screen.queryByRole('heading', { name: 'RO Feedback' })).toBeNull();
  });

  test('closes its own page only', async () => {
    const app = await openSurvey();
    // Puts another screen above the survey before it ends. Simply going back would then close the
    // wrong one.
    act(() => navigateToRoviaLandingPage());
    app.finish();
    // The survey is gone from between the two, and the landing page is still on top.
    expect(openScreens()).toEqual(['RoviaDetailBookedContainer', 'RoviaLandingPage']);
  });

  test('counts, even if the visit cannot be reloaded', async () => {
    // The day on which the visit is scheduled.
    setClock('2026-03-05T09:00');
    const app = await sendSurvey();
    // No fresh visit arrives, so the app itself has to remember that the survey was sent for the
    // button below to offer the feedback.
    await app.reply('GET /cms/ro-schedule/7', { status: 500 });
    await press('Start Visit RO');
    expect(await screen.findByRole('button', { name: 'View RO Feedback' })).toBeVisible();
  });
});

/**
 * Builds a reply with two contacts. The first belongs to somebody else and also has a survey mark,
 * so taking the first entry would change the wrong one. Each entry of `additionalField` is JSON
 * within a string. The slash in `c/1` shows whether the `ID` is encoded for the address.
 */
const contactWith = (...additionalField: string[]) => ({
  data: [
    { id: 'other', socialIdWebchat: ['9'], additionalField: ['{"name":"survey","value":true}'] },
    { id: 'c/1', socialIdWebchat: ['000123'], rating: 5, city: 'Jakarta', additionalField },
  ],
});

// Closing the chat looks the contact up and then updates it. The mark arrives as the text `"true"`
// and goes back as the boolean false. The other field is returned as it came, and `rating` is left
// out of the body.
test('clears the survey mark of a chat contact', async () => {
  const page = await openPage({ uri: 'https://chat.test', type: 'CHATBOT', title: 'Kivo Chatbot' });
  page.close();
  const contact = contactWith('{"name":"team","value":"A"}', '{"name":"survey","value":"true"}');
  await page.reply('GET', contact);
  const query = new URLSearchParams(page.sent[0].split('?')[1]);
  expect(Object.fromEntries(query)).toMatchObject({
    phone: '+62 1',
    firstName: 'Ayu',
    lastName: 'Lestari',
  });
  const told = { AccessedChatbot: true, Employee_ID: 123 };
  expect(feedback.setParameters).toHaveBeenCalledWith(told);
  // `c/1` has become `c%2F1`. With a bare slash it would be read as two parts of the path.
  expect(page.sent[1]).toContain('/dolphin/apiv1/graph/contacts/update/c%2F1');
  expect(page.bodies).toEqual([
    {
      id: 'c/1',
      socialIdWebchat: ['000123'],
      city: 'Jakarta',
      additionalField: ['{"name":"team","value":"A"}', '{"name":"survey","value":false}'],
    },
  ]);
});

// None of these replies holds a mark to clear. The text `"false"` is truthy in JavaScript, so the
// value has to be compared, not just tested. The damaged field breaks off in the middle of its
// JSON.
test.each([
  ['"false"', contactWith('{"name":"survey","value":"false"}')],
  ['no mark', contactWith('{"name":"team"}')],
  ['damaged fields', contactWith('{"name":')],
  ['no contact', {}],
  ['an error', { status: 401, errorCode: 11002 }],
])('does not change the contact when the vendor answers with %s', async (_, answer) => {
  const page = await openPage({ uri: 'https://chat.test', type: 'CHATBOT' });
  page.close();
  await page.reply('GET', answer);
  // Only the search for the contact went out, and no update followed it.
  expect(page.sent).toHaveLength(1);
  expect(page.visited).toEqual([]);
  // Draws something again after the page has closed. An alert about the failed lookup would bring
  // a button with it, and there is none.
  page.show(<Text>screen</Text>);
  expect(screen.queryByRole('button')).toBeNull();
});
