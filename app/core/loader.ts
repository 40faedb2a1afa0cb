import type { Action } from '@reduxjs/toolkit';
import { call, put, race, take, type SagaGenerator } from 'typed-redux-saga';

import { changeCount } from './changes';
import {
  beginLoading,
  keepLoaded,
  keyOf,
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

/** The worker that answers a `LoadAction`. It ends when nobody shows any more what it loads. */
export const loader = <Data, Query extends object, Head>(
  ask: LoadAction<Data, Query, Head>,
  { run, isPaged, failed = handleErrors, ...job }: LoaderJob<Data, NoInfer<Query>, NoInfer<Head>>,
): Worker<Wanted<Query, Data, Head>> =>
  worker(ask, {
    ...job,
    latest: (wanted) => keyOf(ask, wanted),
    repeatable: true,
    failed: (failure, wanted) => (wanted.isUnasked ? quietly : failed)(failure, wanted),
    *run(wanted) {
      const key = keyOf(ask, wanted);
      const { isUnasked, callback, pageNo = 1, ...rest } = wanted;
      // All that is left may go to the backend as it is.
      const query = { ...rest, pageNo } as unknown as Query & { pageNo: number };
      if (pageNo === 1) yield* put(beginLoading({ key, asked: changeCount() }));
      const { reply } = yield* race({
        reply: call(run, query),
        left: take(isForgotten(key)),
      });
      // Where this worker had still to be fetched, `beginLoading` has come after the view was gone.
      if (!reply) return void (yield* put(forgetProgress({ type: ask.type, key })));
      const hasPages = isPaged || tellsPages(reply);
      const pageTotal = hasPages ? reply.pageTotal : pageNo;
      yield* put(keepLoaded({ key, reply: { ...reply, pageNo, pageTotal } }));
      yield* answer(callback, reply);
    },
  });

/** A whole list in one reply tells none of these. */
const tellsPages = ({ pageNo, pageTotal, totalRecord }: Reply) =>
  (pageNo ?? pageTotal ?? totalRecord) != null;

const isForgotten = (key: string) => (action: Action) =>
  forgetProgress.match(action) && action.payload.key === key;
