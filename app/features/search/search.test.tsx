/*
 * Types into the search screen of a started app, answers its requests by hand and checks what is
 * shown at each stage. The tests follow the way from typing over suggestions to results, including
 * short texts, failures and empty answers.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { press, startApp } from '@/main/testing';

import { search } from '.';

/**
 * Each test adds the expected text to one of these, so a reply also checks what was asked for.
 */
const SUGGEST = 'GET /cms/searchSuggest?lang=EN&filter=';
const RESULTS = 'GET /cms/quickSearch?lang=EN&filter=';
const article = {
  id: 'clinic',
  title: 'Free Check-up',
  excerpt: 'At the <b>clinic</b>',
  publishDate: '2026-03-04 09:00:00',
  url: 'https://portal/clinic',
};

/**
 * Opens the screen and returns the app's helpers together with the field and a way to type into
 * it.
 */
async function openSearch() {
  const app = startApp([search]);
  await app.open({ name: 'SearchResults' });
  const field = screen.getByLabelText('Search here');
  // Waits inside act, so that the state changes that follow the report are rendered before the
  // test goes on.
  const type = async (text: string) => {
    fireEvent.changeText(field, text);
    // The field reports the text a moment later.
    await act(() => new Promise((resolve) => setTimeout(resolve, 5)));
  };
  return { ...app, field, type };
}

test('offers five suggestions from the third letter on, and keeps them while the next come', async () => {
  const { type, reply, sent } = await openSearch();
  await type('cl');
  // Two letters are below the minimum, so nothing may be sent.
  expect(sent).toEqual([]);
  await type('cli');
  const names = ['one', 'two', 'three', 'four', 'five', 'six'];
  await reply(`${SUGGEST}cli`, { status: 200, data: names });
  expect(screen.getByText('five')).toBeVisible();
  expect(screen.queryByText('six')).toBeNull();
  await type('clin');
  // The request for "clin" is still open, so the suggestions for "cli" must remain.
  expect(screen.getByText('one')).toBeVisible();
  // An answer without data counts as an empty list and clears the old suggestions.
  await reply(`${SUGGEST}clin`, { status: 200, data: null });
  expect(screen.queryByText('one')).toBeNull();
});

test('quotes the typed text, and shows loading, failing and finding nothing differently', async () => {
  const { type, reply, field } = await openSearch();
  await type('cli');
  await reply(`${SUGGEST}cli`, { status: 200, data: ['clinic'] });
  // Picking a suggestion searches for "clinic" but leaves "cli" in the field, which is why the
  // line below quotes "cli".
  await press('clinic');
  expect(screen.getByRole('progressbar')).toBeVisible();
  expect(screen.queryByText(/Showing/)).toBeNull();
  await reply(`${RESULTS}clinic`, { status: 500 });
  // Closes the alert. The failed list behind it then offers to retry, still without a number of
  // results.
  await press('OK');
  expect(screen.queryByText(/Showing/)).toBeNull();
  await press('Retry');
  await reply(`${RESULTS}clinic`, { status: 200, data: [article] });
  expect(screen.getByText('Showing 1 result for "cli"')).toBeVisible();
  expect(screen.getByText('Free Check-up')).toBeVisible();

  // The text is too short for another search, so the results stay.
  await type('cl');
  expect(screen.getByText('Showing 1 result for "cl"')).toBeVisible();
  await type('xyz');
  // The search key turns the text into a query for results, while typing "xyz" alone only asked
  // for suggestions.
  fireEvent(field, 'submitEditing', { nativeEvent: { text: 'xyz' } });
  await reply(`${RESULTS}xyz`, { status: 200, data: null });
  expect(screen.getByText('Showing 0 result for "xyz"')).toBeVisible();
  await press('Reset');
  expect(screen.queryByText(/Showing/)).toBeNull();
});

test('searches for the latest text when the search key is pressed', async () => {
  const { reply, sent, field } = await openSearch();
  // The key is pressed before the field has reported its text, so the report arrives after the
  // search has begun.
  fireEvent.changeText(field, 'clinic');
  fireEvent(field, 'submitEditing', { nativeEvent: { text: 'clinic' } });
  await act(() => new Promise((resolve) => setTimeout(resolve, 5)));
  await reply(`${RESULTS}clinic`, { status: 200, data: [article] });
  expect(screen.getByText('Showing 1 result for "clinic"')).toBeVisible();
  // The late report must not start a request for suggestions, so the search remains the only one
  // sent.
  expect(sent).toHaveLength(1);
});
