import type { Action } from '@reduxjs/toolkit';
import { all, call, put, race, select, take, type SagaGenerator } from 'typed-redux-saga';

import { translate } from '@/i18n';

import { endsSignIn, handleErrors } from '../backend/handle-errors';
import { answer, worker, type Job, type Worker } from '../backend/worker';
import { setToaster } from '../overlay-actions';
import type { RootState } from '../store/state';
import { dataVersion } from './data-version';
import {
  beginLoading,
  keepLoaded,
  keptAt,
  keyOf,
  pagesOf,
  type LoadAction,
  type Reply,
  type Wanted,
} from './loaded';
import { forgetProgress } from './progress';

interface LoaderJob<Data, Query, Head> extends Pick<
  Job<Wanted<Query, Data, Head>>,
  'busy' | 'failed'
> {
  /** For a list that comes in pages: each is asked for by its `pageNo`. */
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
    *failed(failure, wanted) {
      const { inBackground, callback, pageNo = 1 } = wanted;
      const { value, isStale = false } = (yield* select(keptAt(keyOf(ask, wanted)))) ?? {};
      // Whoever waits for a callback may see nothing of it.
      failure.isSilent = !callback && isStale;
      // The end of a sign-in concerns everybody, and some screens remember it.
      if (inBackground && !endsSignIn(failure)) return;
      yield* call(failed, failure, wanted);
      if (endsSignIn(failure)) return;
      if (value !== undefined && !isStale && pageNo === 1) yield* tellOfReload();
    },
    *run(wanted) {
      const key = keyOf(ask, wanted);
      const { inBackground, callback, pageNo = 1, ...rest } = wanted;
      // All that is left may go to the backend as it is.
      const query = rest as unknown as Query;
      const changes = dataVersion();
      if (pageNo === 1) yield* put(beginLoading({ key, changes }));
      // A list that loads anew brings as many pages as the user has seen, who stays where they are.
      const seen = wanted.pageNo ? 1 : pagesOf(yield* select(keptAt(key)));
      const pages = Array.from({ length: Math.max(1, seen) }, (_, at) => pageNo + at);
      const { replies } = yield* race({
        replies: all(pages.map((page) => call(run, { ...query, pageNo: page }))),
        // Whoever waits for a callback shows nothing of it.
        left: take((action: Action) => !callback && isForgotten(key)(action)),
      });
      // Where this worker had still to be fetched, `beginLoading` has come after the view was gone.
      if (!replies) return void (yield* put(forgetProgress({ type: ask.type, key })));
      // Of two that run side by side, the one asked for after a change is right.
      const isNewest = pageNo > 1 || (yield* select(keptAt(key)))?.changes === changes;
      if (isNewest) yield* put(keepLoaded({ key, replies, pageNo: isPaged ? pageNo : undefined }));
      yield* answer(callback, replies[0]);
    },
  });

/** What still stands there could not be loaded anew. An alert may have said so already. */
function* tellOfReload() {
  const { alert } = yield* select(({ appReducer }: RootState) => appReducer);
  const title = translate('general.error_occurred');
  if (!alert.show) yield* put(setToaster({ title, type: 'FAIL' }));
}

const isForgotten = (key: string) => (action: Action) =>
  forgetProgress.match(action) && action.payload.key === key;
