import type { Action } from '@reduxjs/toolkit';
import {
  all,
  call,
  delay,
  put,
  race,
  select,
  spawn,
  take,
  type SagaGenerator,
} from 'typed-redux-saga';

import { translate } from '@/i18n';

import { endsSignIn, handleErrors } from '../backend/handle-errors';
import { answer, worker, type Job, type Worker } from '../backend/worker';
import { setToaster } from '../overlay-actions';
import type { RootState } from '../store/state';
import { dataVersion } from './data-version';
import {
  beginLoading,
  isShown,
  storeReplies,
  entryAt,
  keyOf,
  pagesSeen,
  type LoadAction,
  type Reply,
  type Wanted,
} from './loaded';
import { forgetProgress } from './progress';

interface LoaderJob<Data, Query, Head> extends Pick<
  Job<Wanted<Query, Data, Head>>,
  'busy' | 'failed'
> {
  /** For a list that comes in pages: `run` gets the `pageNo` of each. */
  isPaged?: boolean;
  /** Returns the reply, with `data` as the screen wants it. */
  run: (wanted: Query & { pageNo: number }) => SagaGenerator<Reply<Data, Head>>;
}

/** The worker that answers a `LoadAction`. It ends when no view shows the data any more. */
export const loader = <Data, Query extends object, Head>(
  ask: LoadAction<Data, Query, Head>,
  { run, isPaged, failed = handleErrors, ...job }: LoaderJob<Data, NoInfer<Query>, NoInfer<Head>>,
): Worker<Wanted<Query, Data, Head>> =>
  worker(ask, {
    ...job,
    latest: (wanted) => keyOf(ask, wanted),
    // Whoever waits for the older load waits for the newer one from now on.
    inherit: (newer, { callback, inBackground }) => ({
      ...newer,
      callback: newer.callback ?? callback,
      inBackground: newer.inBackground && inBackground,
    }),
    repeatable: true,
    *failed(failure, wanted) {
      const { inBackground, callback, pageNo = 1 } = wanted;
      const key = keyOf(ask, wanted);
      const { isLoaded, isStale = false } = (yield* select(entryAt(key))) ?? {};
      if (!isShown(key)) yield* put(forgetProgress({ type: ask.type, key }));
      // The screen shows that its data are stale. A caller with a callback may be elsewhere, and needs the alert.
      failure.isSilent = !callback && isStale;
      // The end of a sign-in always raises an alert or opens the sign-in, and some screens remember it.
      if (inBackground && !endsSignIn(failure)) return;
      yield* call(failed, failure, wanted);
      if (isLoaded && !isStale && pageNo === 1 && !endsSignIn(failure)) yield* tellOfFailedReload();
    },
    *run(wanted) {
      const key = keyOf(ask, wanted);
      const { inBackground, callback, pageNo = 1, ...rest } = wanted;
      // The rest may go to the backend as it is.
      const query = rest as unknown as Query;
      const version = dataVersion();
      if (pageNo === 1) yield* put(beginLoading({ key, version }));
      // A list reloads as many pages as the user has seen, so that its position stays.
      const count = wanted.pageNo || !isPaged ? 1 : pagesSeen(yield* select(entryAt(key)));
      const pages = Array.from({ length: Math.max(1, count) }, (_, at) => pageNo + at);
      const { replies } = yield* race({
        replies: all(pages.map((page) => call(run, { ...query, pageNo: page }))),
        // A caller with a callback needs no view.
        left: take((action: Action) => !callback && isForgotten(key)(action)),
      });
      // If the worker was fetched late, `beginLoading` has run when the view was gone already.
      if (!replies) return void (yield* put(forgetProgress({ type: ask.type, key })));
      // Two loads may run at once. The one that began at the newer version wins.
      const isNewest = pageNo > 1 || (yield* select(entryAt(key)))?.version === version;
      if (isNewest)
        yield* put(storeReplies({ key, replies, pageNo: isPaged ? pageNo : undefined }));
      yield* answer(callback, replies[0]);
      if (!isShown(key)) yield* spawn(forgetUnseen, ask.type, key);
    },
  });

/** Long enough for the screen that a callback opens, which then need not load the same again. */
const TIME_TO_OPEN = 5000;

/** What nobody sees would grow old in the store, and look new later. */
function* forgetUnseen(type: string, key: string) {
  yield* delay(TIME_TO_OPEN);
  if (!isShown(key)) yield* put(forgetProgress({ type, key }));
}

/** The old data stay on the screen. An alert may have told the user already. */
function* tellOfFailedReload() {
  const { alert } = yield* select(({ appReducer }: RootState) => appReducer);
  const title = translate('general.error_occurred');
  if (!alert.show) yield* put(setToaster({ title, type: 'FAIL' }));
}

const isForgotten = (key: string) => (action: Action) =>
  forgetProgress.match(action) && action.payload.key === key;
