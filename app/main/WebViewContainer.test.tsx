import { act, screen } from '@testing-library/react-native';

import { saveProfile } from '@/core/app-actions';
import { navigationRef } from '@/core/navigation';
import type { WebViewParams } from '@/core/portal-handoff';
import { home } from '@/features/home';
import { outletVisits } from '@/features/outlet-visits';
import { feedback } from '@/platform/feedback';
import { links } from '@/platform/links';
import { WebView } from '@/platform/web-view';
import type { WebViewProps } from '@/platform/web-view/types';

import { startApp } from './testing';
import WebViewContainer from './WebViewContainer';

const ayu = { id: 'ayu', name: 'Ayu Lestari', employeeId: '000123', mobilePhone: '+62 1' };

async function openPage(params: WebViewParams) {
  const app = startApp([home, outletVisits]);
  await app.workersReady();
  app.dispatch(saveProfile(ayu));
  const { unmount } = app.show(<WebViewContainer route={{ params }} />);
  const view = () => screen.UNSAFE_getByType(WebView).props as WebViewProps;
  const visit = (address: string, canGoBack = true) =>
    act(() => view().onPage?.({ address, title: '', loading: false, canGoBack }));
  return { ...app, close: unmount, view, visit };
}

beforeEach(() => jest.clearAllMocks());

test('an article takes its title from the portal, and tells that it was read', async () => {
  const page = await openPage({ uri: 'https://portal.test/a', type: 'NEWS' });
  const tell = (message: string) => act(() => page.view().onMessage?.(message));
  tell('{"type":"headerTextVisible","value":"Town Hall"}');
  tell('{"type":"headerTextHidden"}');
  tell('null');
  tell('no JSON');
  expect(screen.getByRole('heading', { name: 'Town Hall' })).toBeVisible();
  page.close();
  const told = { ViewedNewsArticle: true, Employee_ID: 123 };
  expect(feedback.setParameters).toHaveBeenCalledWith(told);
});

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

test.each([
  ['closes when the visit is up to date', { status: 200, data: { id: '7', roID: '8', a: 1 } }, 1],
  ['stays open when the visit cannot be loaded', { status: 500 }, 0],
])('a survey that has been sent %s', async (_, visit, closings) => {
  const page = await openPage({
    uri: 'https://portal.test/?path=/feedback/ro-survey/7',
    type: 'ROVIA',
  });
  expect(screen.getByRole('heading', { name: 'RO Feedback' })).toBeVisible();
  jest.spyOn(navigationRef, 'canGoBack').mockReturnValue(true);
  const close = jest.spyOn(navigationRef, 'goBack').mockReturnValue();
  page.dispatch({ type: 'ROVIA/SET_SCHEDULE_DETAIL', payload: { id: '7', roID: '8' } });
  page.visit('https://portal.test/feedback/redirect');
  page.visit('https://portal.test/feedback/redirect');
  expect(page.sent).toHaveLength(1);
  await page.reply('GET /cms/ro-schedule/7', visit);
  if (closings) await page.reply('GET /cms/retail-outlet/8', { status: 404 });
  expect(page.getState().roviaReducer.schedule).toMatchObject({ id: '7', ...Object(visit).data });
  expect(close).toHaveBeenCalledTimes(closings);
});

const contactWith = (...additionalField: string[]) => ({
  data: [
    { id: 'other', socialIdWebchat: ['9'], additionalField: ['{"name":"survey","value":true}'] },
    { id: 'c/1', socialIdWebchat: ['000123'], rating: 5, city: 'Jakarta', additionalField },
  ],
});

test('takes the mark off a contact whom the chat vendor wants to be asked', async () => {
  const page = await openPage({ uri: 'https://chat.test', type: 'CHATBOT', title: 'Kivo Chatbot' });
  page.close();
  const contact = contactWith('{"name":"team","value":"A"}', '{"name":"survey","value":"true"}');
  await page.reply('GET', contact);
  expect(page.sent[0]).toContain(
    '?start=0&lastName=Lestari&phone=%2B62%201&count=10&firstName=Ayu',
  );
  const told = { AccessedChatbot: true, Employee_ID: 123 };
  expect(feedback.setParameters).toHaveBeenCalledWith(told);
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

test.each([
  ['"false"', contactWith('{"name":"survey","value":"false"}')],
  ['no mark', contactWith('{"name":"team"}')],
  ['damaged fields', contactWith('{"name":')],
  ['nobody', {}],
  ['an error', { status: 401, errorCode: 11002 }],
])('lets the contact be when the vendor answers with %s', async (_, answer) => {
  const page = await openPage({ uri: 'https://chat.test', type: 'CHATBOT' });
  page.close();
  await page.reply('GET', answer);
  expect(page.sent).toHaveLength(1);
  expect(page.visited).toEqual([]);
  expect(page.getState().appReducer.alert.show).toBe(false);
});
