/*
 * Runs the documents feature in a started app, with the backend and the platform's downloads
 * replaced by test doubles. A typical test opens a screen, answers the calls it sends with
 * `app.reply`, presses buttons by their text and checks what is shown or saved. The tables at the
 * end check the pure helpers for names, orders and icons without an app.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';

import { Text } from '@/components/text/Typography';
import { press, startApp } from '@/main/testing';
import { downloads } from '@/platform/downloads';

import { documents } from '.';
import { downloadFiles } from './actions';
import { downloadOf, getDownloadFileName } from './download-name';
import { getIcon } from './file-kinds';
import { nextOrder } from './order';
import { FOLDER } from './types';

const ok = { status: 200 };
/**
 * The name follows from the id, so a test can find the entry "x" as "x.pdf". `more` comes last and
 * can override any field.
 */
const file = (id: string, more = {}) => ({
  id,
  name: `${id}.pdf`,
  type: 'application/pdf',
  ...more,
});
const folder = (id: string) => ({ id, name: id, type: FOLDER });
const IN_A = 'GET /doc/folder/a?order=NAMEASC';
const hold = (name: RegExp) => fireEvent(screen.getByRole('button', { name }), 'longPress');

/**
 * Stops with the request for folder "a" still unanswered, so that each test can reply with its own
 * content.
 */
async function openFolder() {
  const app = startApp([documents]);
  await app.open({ name: 'DocumentsContainer' });
  await app.reply('GET /doc/folder?order=NAMEASC', { ...ok, data: [folder('a'), folder('b')] });
  await press('a');
  return app;
}

test('downloads the entries that are selected in the open folder', async () => {
  const app = await openFolder();
  await app.reply(IN_A, { ...ok, data: [folder('inner'), file('x'), file('y')] });
  // The long press starts the selection, so the tap on the folder that follows adds it instead of
  // opening it. Two of three entries are then selected, and the zip is named after the open
  // folder.
  hold(/^x/);
  await press(/^inner/);
  await press('Download File');
  expect(screen.getByText('a.zip')).toBeVisible();
  await press('No');
  // A second tap takes the folder out again. Only x is left, so the alert shows the file's own
  // type.
  await press(/^inner/);
  await press('Download File');
  expect(screen.getByText('application/pdf')).toBeVisible();
  await press('Yes');
  // Once in total, so the "No" above has started nothing.
  expect(downloads.save).toHaveBeenCalledTimes(1);
  const address = expect.stringContaining('/doc/download?ids=x&token=first');
  expect(downloads.save).toHaveBeenCalledWith(address, 'x.pdf');
});

test('a folder opened again shows its last content, unselected, until the user refreshes it', async () => {
  const app = await openFolder();
  await app.reply(IN_A, { ...ok, data: [file('x')] });
  hold(/^x/);
  expect(screen.getByText('1 Selected')).toBeVisible();
  await press('Back');
  await press('a');
  expect(await screen.findByText('x.pdf')).toBeVisible();
  expect(screen.queryByText('1 Selected')).toBeNull();
  // `app.reply` rejects when no such call is open, which shows that the second visit sent no
  // request.
  await expect(app.reply(IN_A, ok)).rejects.toThrow('No open call');
  // Several screens can be mounted at once, so the last `RefreshControl` in the tree is used. The
  // order is still NAMEASC, so refreshing repeats the same request.
  act(() => screen.UNSAFE_getAllByType(RefreshControl).at(-1)?.props.onRefresh());
  await app.reply(IN_A, { ...ok, data: [file('z')] });
  expect(screen.getByText('z.pdf')).toBeVisible();
});

test('another order is shown once it has loaded', async () => {
  const app = await openFolder();
  await app.reply(IN_A, { ...ok, data: [file('x')] });
  // Looks for the sort button by the label "Name", so it works only while the list is sorted by
  // name. The second call below therefore also relies on the failed load having left the order
  // alone.
  const sort = async () => {
    await press('Name');
    fireEvent.press(await screen.findByRole('button', { name: 'Created Date' }));
  };
  const BY_DATE = 'GET /doc/folder/a?order=CREATEDATEASC';
  await sort();
  await app.reply(BY_DATE, { status: 500 });
  await press('OK');
  // After the failed load the old content is still there, and "OK" has closed the error.
  expect(await screen.findByText('x.pdf')).toBeVisible();
  await sort();
  await app.reply(BY_DATE, { ...ok, data: [file('y')] });
  expect(await screen.findByRole('button', { name: 'Created Date' })).toBeVisible();
  expect(screen.getByText('y.pdf')).toBeVisible();
});

test('the next pages belong to the submitted search, whose results are still there at the next visit', async () => {
  const app = startApp([documents]);
  await app.open({ name: 'DocumentsContainer' });
  await app.reply('GET /doc/folder?', ok);
  await press('Search');
  const SEARCH = 'GET /doc/file/search-file?pageNo=';
  const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Search File'), text);
  const found = (pageNo: number, id: string) => ({
    ...ok,
    pageNo,
    data: [{ id: 'a', name: 'Folder', fileData: [file(id)] }],
  });
  type('one');
  await act(() => new Promise((resolve) => setTimeout(resolve, 5)));
  await press('Search');
  await app.reply(`${SEARCH}1&pageSize=10&keyword=one`, found(1, 'x'));
  await screen.findByRole('searchbox');
  // Typed but not submitted, so the calls for pages 2 and 3 must still carry the keyword "one".
  type('two');
  await app.reply(`${SEARCH}2&pageSize=10&keyword=one`, found(2, 'y'));
  // On a later page this reply ends the results: what was found stays, and no error is shown.
  await app.reply(`${SEARCH}3&pageSize=10&keyword=one`, { status: 400, errorCode: 0 });
  expect(screen.getByText('x.pdf')).toBeVisible();
  expect(screen.getByText('y.pdf')).toBeVisible();
  expect(screen.queryByText(/Oops/)).toBeNull();

  // Remembered before leaving, to show below that coming back sends nothing. The results are kept,
  // but the search field starts empty.
  const { length } = app.sent;
  await press('Back');
  await press('Search');
  expect(await screen.findByText('y.pdf')).toBeVisible();
  expect(screen.getByRole('searchbox')).toHaveDisplayValue('');
  expect(app.sent).toHaveLength(length);
  type('two');
  await act(() => new Promise((resolve) => setTimeout(resolve, 5)));
  await press('Search');
  // The same reply to page 1 means that nothing was found, and the screen says so with the
  // submitted keyword.
  await app.reply(`${SEARCH}1&pageSize=10&keyword=two`, { status: 400, errorCode: 0 });
  expect(await screen.findByText('Showing 0 result for "two"')).toBeVisible();
  expect(screen.getByText(/cannot find any results/)).toBeVisible();
});

// The number is how many permission alerts must follow the failure message: one when the download
// is refused, none when it is unavailable.
test.each([
  ['refused', 1],
  ['unavailable', 0],
] as const)('a download that is %s says so', async (problem, alerts) => {
  const app = startApp([documents]);
  app.show(<Text>screen</Text>);
  await app.workersReady();
  // Switched on only after the workers are ready, so that startup runs on real timers.
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  jest.mocked(downloads.save).mockResolvedValueOnce({ problem });
  app.dispatch(downloadFiles({ fileIds: 'x', contentName: 'x.pdf' }));
  // An unavailable download is followed by a request for the folder list, which needs an answer
  // before the test can go on.
  if (problem === 'unavailable') await app.reply('GET /doc/folder?order=NAMEASC', ok);
  await act(() => jest.advanceTimersByTimeAsync(1900));
  expect(screen.getByText('Download failed, please try again.')).toBeVisible();
  // The alert is counted after a further 1900 ms, later than the failure message.
  await act(() => jest.advanceTimersByTimeAsync(1900));
  expect(screen.queryAllByText('Permission Required')).toHaveLength(alerts);
  jest.useRealTimers();
});

// The first attempt fails, and the folder request that follows gets a 401. That leads to the token
// refresh, the folder request is repeated, and the download is tried again with the token
// "second".
test('a guest whose token has expired downloads with the renewed one', async () => {
  const app = startApp([documents], { accessToken: 'first', userType: 'ExternalUser' });
  app.show(<Text>screen</Text>);
  await app.workersReady();
  jest.mocked(downloads.save).mockResolvedValueOnce({ problem: 'unavailable' });
  app.dispatch(downloadFiles({ fileIds: 'x', contentName: 'x.pdf' }));
  await app.reply('GET /doc/folder?order=NAMEASC', { status: 401 });
  await app.reply('POST /user/refreshToken', { ...ok, data: { accessToken: 'second' } });
  await app.reply('GET /doc/folder?order=NAMEASC', ok);
  const address = expect.stringContaining('?ids=x&token=second');
  // Checks the latest call, as the first attempt has already been made.
  expect(downloads.save).toHaveBeenLastCalledWith(address, 'x.pdf');
});

// A name with exactly one dot is kept, whatever the extension: "Policy v2.1" stays as it is.
// "Policy of 1.2.2026" has two dots and does not end with ".pdf", so the extension is added.
// Without an extension ".zip" is used, and without a name "Documents".
test.each([
  ['Policy.pdf', '.docx', 'Policy.pdf'],
  ['Policy', '.pdf', 'Policy.pdf'],
  ['Policy v2.1', '', 'Policy v2.1'],
  ['Policy of 1.2.2026', '.pdf', 'Policy of 1.2.2026.pdf'],
  ['Policy v2.1.pdf', '.pdf', 'Policy v2.1.pdf'],
  ['', '.pdf', 'Documents.pdf'],
  ['Policies', undefined, 'Policies.zip'],
  [undefined, undefined, 'Documents.zip'],
])('"%s" with the extension "%s" is saved as "%s"', (name, extension, saved) =>
  expect(getDownloadFileName({ id: '1', name, extension })).toBe(saved),
);

// `isAll` matters only for folders. A single file keeps its own name, while a single folder that
// is the whole content gives way to the place "a".
test.each([
  ['a file, even if it is all there is', [file('x')], true, 'x.pdf'],
  ['one of several folders', [folder('b')], false, 'b.zip'],
  ['a folder without a name', [{ ...folder('b'), name: '' }], false, 'Documents.zip'],
  ['everything', [folder('b')], true, 'a.zip'],
  ['several files', [file('x'), file('y')], false, 'a.zip'],
])('names a download of %s', (_, selected, isAll, name) =>
  expect(downloadOf(selected, isAll, 'a').contentName).toBe(name),
);

// Choosing the current kind again turns the direction round; changing the kind starts with the
// rising order.
test.each([
  ['NAMEASC', 1, 'NAMEDESC'],
  ['CREATEDATEDESC', 1, 'NAMEASC'],
  ['NAMEDESC', 2, 'CREATEDATEASC'],
  ['CREATEDATEASC', 2, 'CREATEDATEDESC'],
] as const)('after %s the choice %i sorts by %s', (order, kind, next) =>
  expect(nextOrder(order, kind)).toBe(next),
);

// `toBe` compares the image sources themselves. Spaces and parameters around a type make no
// difference, and a missing type gets the same icon as an unknown one.
test('knows a kind of file with and without parameters', () => {
  expect(getIcon(' text/plain; charset=utf-8')).toBe(getIcon('text/plain'));
  expect(getIcon('text/plain')).not.toBe(getIcon('no/such'));
  expect(getIcon()).toBe(getIcon('no/such'));
});
