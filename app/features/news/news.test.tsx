/*
 * Checks how a filter becomes backend parameters, then runs the news screen in the started app
 * with scripted replies. The screen tests cover turning pages, sharing, and opening an article
 * from a link. Replies are matched by the beginning of the request, so the expected addresses
 * depend on the order of the query parameters.
 */
import { act, screen } from '@testing-library/react-native';

import { navigateToNewsArticles } from '@/core/navigation/destinations';
import { press, startApp } from '@/main/testing';
import { shareSheet } from '@/platform/share-sheet';

import { news } from '.';
import { setCategory } from './actions';
import { ARTICLE_DEFAULT_FILTERS, toParameters } from './filter';
import type { ArticleFilter } from './types';

const tag = (id: string, nameEN: string, nameID: string) => ({ id, nameEN, nameID });
const tags = [tag('1', 'HR', 'SDM'), tag('2', 'Tech', 'Teknologi')];

// Each row names a change to the default filter and only the parameters that matter for it. The
// tags case expects the Indonesian names because the query below asks for "ID".
test.each<[Partial<ArticleFilter>, object]>([
  [{}, { tags: '', order: 'PUBLISHDESC', startDate: undefined }],
  [{ order: 'ASC' }, { order: 'PUBLISHASC' }],
  [{ tags }, { tags: 'SDM|Teknologi' }],
  [
    { startDate: '01/03/2024', endDate: '31/03/2024' },
    { startDate: '2024-03-01', endDate: '2024-03-31' },
  ],
])('asks the backend for %j', (change, expected) => {
  const filter = { ...ARTICLE_DEFAULT_FILTERS, ...change };
  const query = { lang: 'ID', category: '', page: 1, filter } as const;
  expect(toParameters(query)).toMatchObject(expected);
});

/**
 * The total of two pages is what makes the page bar offer a "2".
 */
const pageOf = (...names: string[]) => ({
  status: 200,
  pageNo: 1,
  pageTotal: 2,
  data: names.map((id) => ({
    id,
    title: id,
    publishDateStart: '2026-03-05 09:00:00',
    viewDetailUrl: `https://portal/${id}`,
  })),
});
const LIST = 'GET /cms/article?lang=EN&category=Health&tags=&status=PUBLISHED&order=PUBLISHDESC';

test('changes the page once the next one has loaded, and shares an article', async () => {
  const app = startApp([news]);
  // Dispatched before the screen opens, so that the first request already carries the category.
  app.dispatch(setCategory('Health'));
  await app.open({ name: 'NewsArticlesContainer', params: { title: 'Health' } });
  await app.reply(`${LIST}&pageNo=1&pageSize=5`, pageOf('Apples', 'Pears'));
  // The newest article is shown twice: at the top and in the list.
  expect(screen.getAllByText('Apples')).toHaveLength(2);
  await press('2');
  // A failed page change must leave the old page whole: "1" stays selected and its rows stay
  // visible, so pressing "2" again is a fresh try.
  await app.reply(`${LIST}&pageNo=2`, { status: 500 });
  await press('OK');
  expect(await screen.findByRole('button', { name: '1' })).toBeSelected();
  expect(screen.getAllByText('Apples')).toHaveLength(2);
  await press('2');
  await app.reply(`${LIST}&pageNo=2`, pageOf('Plums'));
  await press('Share Plums');
  expect(screen.getByRole('button', { name: '2' })).toBeSelected();
  // Page 2 has no large card at the top, so nothing of the first page remains.
  expect(screen.queryByText('Apples')).toBeNull();
  expect(shareSheet.open).toHaveBeenCalledWith({
    title: 'Plums',
    message: expect.stringMatching(/^Plums\n.*\/en\/news-article\/article-detail\/Plums$/),
  });
});

test('opens the article of a link each time the link is used, on whichever page of the list it is', async () => {
  const app = startApp([news]);
  // The article of the link is asked for by its id, since it need not be on the loaded page of the
  // list.
  await app.open({ name: 'NewsArticlesContainer', params: { articleId: 'old' } });
  await app.reply('GET /cms/article/old', { status: 400, message: 'Gone' });
  await press('OK');
  // The question mark tells the request for the list from the one for a single article, which goes
  // on with a slash. The list still loads after the link has failed.
  await app.reply('GET /cms/article?', pageOf('Apples'));
  expect(await screen.findByRole('heading', { name: 'News & Articles' })).toBeVisible();
  const asked = () => app.sent.filter((line) => line.includes('/old')).length;
  expect(asked()).toBe(1);
  // The same id a second time, while the screen is already open, must count as a new use of the
  // link: the number of requests goes from 1 to 2.
  act(() => navigateToNewsArticles({ articleId: 'old' }));
  expect(asked()).toBe(2);
});
