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
import { answer, worker, type Job, type Worker } from './worker';

interface LoaderJob<Data, Query, Head> extends Pick<
  Job<Wanted<Query, Data, Head>>,
  'busy' | 'failed'
> {
  /** Returns the reply, with `data` as the screen wants it. */
  run: (wanted: Query & { pageNo: number }) => SagaGenerator<Reply<Data, Head>>;
}

/** The worker that answers a `LoadAction`. It ends when nobody shows any more what it loads. */
export const loader = <Data, Query extends object, Head>(
  ask: LoadAction<Data, Query, Head>,
  { run, ...job }: LoaderJob<Data, NoInfer<Query>, NoInfer<Head>>,
): Worker<Wanted<Query, Data, Head>> =>
  worker(ask, {
    ...job,
    latest: (wanted) => keyOf(ask, wanted),
    *run(wanted) {
      const key = keyOf(ask, wanted);
      const pageNo = wanted.pageNo ?? 1;
      if (pageNo === 1) yield* put(beginLoading({ key, changes: changeCount() }));
      const { reply } = yield* race({
        reply: call(run, { ...wanted, pageNo }),
        left: take(isForgotten(key)),
      });
      if (!reply) return;
      // Not every backend repeats which page it was asked for.
      yield* put(keepLoaded({ key, reply: { ...reply, pageNo } }));
      yield* answer(wanted.callback, reply);
    },
  });

const isForgotten = (key: string) => (action: Action) =>
  forgetProgress.match(action) && action.payload.key === key;
