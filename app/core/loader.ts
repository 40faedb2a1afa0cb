import type { Action } from '@reduxjs/toolkit';
import { all, call, put, race, select, take, type SagaGenerator } from 'typed-redux-saga';

import { changeCount } from './changes';
import {
  beginLoading,
  isOutdatedAt,
  keepLoaded,
  keyOf,
  pagesOf,
  type LoadAction,
  type Reply,
  type Wanted,
} from './loaded';
import { forgetProgress } from './progress';
import { handleErrors } from './handle-errors';
import { answer, quietly, worker, type Job, type Worker } from './worker';

interface LoaderJob<Data, Query, Head> extends Pick<
  Job<Wanted<Query, Data, Head>>,
  'busy' | 'failed'
> {
  /** For a list that comes in pages of which the backend tells no number and no total. */
  isPaged?: boolean;
  /** Returns the reply, with `data` as the screen wants it. */
  run: (wanted: Query & { pageNo: number }) => SagaGenerator<Reply<Data, Head>>;
}

/** A list that loads anew brings as many pages as the user has seen, who stays where they are. After more they begin anew. */
const MOST_PAGES = 10;

/** The worker that answers a `LoadAction`. It ends when nobody shows any more what it loads. */
export const loader = <Data, Query extends object, Head>(
  ask: LoadAction<Data, Query, Head>,
  { run, isPaged, failed = handleErrors, ...job }: LoaderJob<Data, NoInfer<Query>, NoInfer<Head>>,
): Worker<Wanted<Query, Data, Head>> =>
  worker(ask, {
    ...job,
    latest: (wanted) => keyOf(ask, wanted),
    repeatable: true,
    *failed(failure, wanted) {
      // Whoever waits for a callback may see nothing of it.
      failure.isShown = !wanted.callback && (yield* select(isOutdatedAt(keyOf(ask, wanted))));
      yield* call(wanted.isUnasked ? quietly : failed, failure, wanted);
    },
    *run(wanted) {
      const key = keyOf(ask, wanted);
      const { isUnasked, callback, pageNo = 1, ...rest } = wanted;
      // All that is left may go to the backend as it is.
      const query = rest as unknown as Query;
      function* load(page: number): SagaGenerator<Reply<Data, Head>> {
        const reply = yield* run({ ...query, pageNo: page });
        const hasPages = isPaged || tellsPages(reply);
        return { ...reply, pageNo: page, pageTotal: hasPages ? reply.pageTotal : page };
      }
      function* loadAll() {
        const reply = yield* load(pageNo);
        const seen = pageNo === 1 ? yield* select(pagesOf(key)) : 0;
        const last = seen > MOST_PAGES ? 1 : Math.min(seen, Number(reply.pageTotal ?? seen));
        const further = Array.from({ length: Math.max(0, last - 1) }, (_, at) => at + 2);
        return { reply, more: yield* all(further.map((page) => call(load, page))) };
      }
      if (pageNo === 1) yield* put(beginLoading({ key, asked: changeCount() }));
      const { loaded } = yield* race({ loaded: call(loadAll), left: take(isForgotten(key)) });
      // Where this worker had still to be fetched, `beginLoading` has come after the view was gone.
      if (!loaded) return void (yield* put(forgetProgress({ type: ask.type, key })));
      yield* put(keepLoaded({ key, ...loaded }));
      yield* answer(callback, loaded.reply);
    },
  });

/** A whole list in one reply tells none of these. */
const tellsPages = ({ pageNo, pageTotal, totalRecord }: Reply) =>
  (pageNo ?? pageTotal ?? totalRecord) != null;

const isForgotten = (key: string) => (action: Action) =>
  forgetProgress.match(action) && action.payload.key === key;
