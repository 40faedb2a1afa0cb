import { useState } from 'react';
import { useDispatch } from 'react-redux';

import { useList, type LoadAction } from '@/core/loading/loaded';

/**
 * For a list that shows one page at a time: spread it over `List` and `PageBar`. The `head` of its
 * replies is the number of pages. The next page shows when it has loaded.
 */
export function usePageTurning<Row, Query extends { page: number }>(
  ask: LoadAction<Row[], Query, number>,
  first: NoInfer<Query>,
) {
  const dispatch = useDispatch();
  const [asked, setAsked] = useState(first);
  const { head: pageTotal = 1, ...list } = useList(ask, asked);
  // There may be fewer pages by now.
  const last = Math.max(1, pageTotal);
  if (list.rows && asked.page > last) setAsked({ ...asked, page: last });
  const turnTo = (page: number) => {
    const next = { ...asked, page };
    // By then something else may have been asked for.
    const callback = () => setAsked((now) => (now === asked ? next : now));
    dispatch(ask({ ...next, callback }));
  };
  return {
    ...list,
    asked,
    pageTotal,
    page: asked.page,
    /** Asks for something else, which begins with its first page. */
    onAsk: (change: Partial<Query>) => setAsked((now) => ({ ...now, ...change, page: 1 })),
    onPage: turnTo,
  };
}
