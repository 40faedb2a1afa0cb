/*
 * Tests `usePageTurning` together with `List` and `PageBar`, from the press on a page number to
 * the replies of a simulated backend. The list loses its second page while the user reads it.
 */
import { act, screen } from '@testing-library/react-native';

import { Api, type Envelope } from '@/core/backend/api';
import { request } from '@/core/backend/request';
import { markStale, reloadShown } from '@/core/loading/data-version';
import { createLoadAction } from '@/core/loading/loaded';
import { loader } from '@/core/loading/loader';
import { press, startApp } from '@/main/testing';

import { Caption } from '../text/Typography';
import { List } from './List';
import { PageBar } from './PageBar';
import { usePageTurning } from './use-page-turning';

const requestNews = createLoadAction<{ id: string }[], { page: number }, number>('NEWS');
const workers = [
  loader(requestNews, {
    *run({ page }) {
      const reply = yield* request((token) =>
        Api<Envelope<{ id: string }[]>>('/news', 'GET', token, { page }),
      );
      // `usePageTurning` takes the number of pages from `head`, so the worker has to copy it
      // there.
      return { ...reply, head: reply.pageTotal };
    },
  }),
];

function News() {
  const news = usePageTurning(requestNews, { page: 1 });
  return (
    <>
      <List {...news} emptyText="No news" renderRow={({ id }) => <Caption>{id}</Caption>} />
      <PageBar {...news} />
    </>
  );
}

test('if the page that the user reads is gone after a reload, the last one shows', async () => {
  const app = startApp([{ workers }]);
  app.show(<News />);
  await app.reply('GET /news?page=1', { status: 200, data: [{ id: 'a' }], pageTotal: 2 });
  // Page 2 is requested at once, but becomes the asked page when its reply has come.
  await press('2');
  await app.reply('GET /news?page=2', { status: 200, data: [{ id: 'b' }], pageTotal: 2 });
  expect(await screen.findByText('b')).toBeVisible();
  act(() => {
    markStale();
    reloadShown();
  });
  // The reply leaves one page while page 2 is asked for, so the hook falls back to page 1, which
  // causes the request below.
  await app.reply('GET /news?page=2', { status: 200, data: [], pageTotal: 1 });
  await app.reply('GET /news?page=1', { status: 200, data: [{ id: 'a' }], pageTotal: 1 });
  expect(await screen.findByText('a')).toBeVisible();
});
