import type { PayloadAction } from '@reduxjs/toolkit';
import type { Task } from 'redux-saga';
import { call, cancel, put, race, spawn, take, type SagaGenerator } from 'typed-redux-saga';

import { reloadShown } from '../loading/data-version';
import { forgetProgress, setProgress, type Progress } from '../loading/progress';
import { setLoading } from '../overlay-actions';
import { resetToken } from '../session/session-actions';
import { Failure } from './api';
import { endsSignIn, handleErrors } from './handle-errors';

interface Creator<Payload> {
  type: string;
  match(action: unknown): action is PayloadAction<Payload>;
}

type Steps = SagaGenerator<void> | void;
type Key<Payload> = true | ((payload: Payload) => unknown);

export interface Job<Payload> {
  /** Covers the screen while it runs. Lists and records need none: they show by themselves that they load. */
  busy?: true | ((payload: Payload) => boolean);
  /**
   * Ignores a second action while the first runs. With a key: per record.
   * Only for what a user submits. Loads take `latest`: otherwise the older answer would stay.
   */
  once?: Key<Payload>;
  /** A newer action cancels the one that runs. With a key: per list or tab. */
  latest?: Key<Payload>;
  /** What the newer action takes over from the one that it cancels. */
  inherit?: (newer: Payload, cancelled: Payload) => Payload;
  /** These actions cancel it. Signing out always does. */
  until?: { type: string }[];
  /** Sending it twice does no harm, so that a lost answer is an ordinary failure. */
  repeatable?: boolean;
  run: (payload: Payload) => Steps;
  /**
   * Replaces `handleErrors`. Call that for every failure that the feature does not expect. A lost answer does not
   * come here: the worker shows the alert and reloads the screen.
   */
  failed?: (failure: Failure, payload: Payload) => Steps;
  /** Runs after a lost answer, if the screen cannot stay as it is. */
  lost?: (payload: Payload) => Steps;
}

export interface Worker<Payload> {
  /** Runs this worker inside another one: `yield* searchSaga({ text })`. True if it succeeded. */
  (...payload: undefined extends Payload ? [] : [Payload]): SagaGenerator<boolean>;
  watch: () => SagaGenerator<void>;
}

/** Replaces `handleErrors` for work in the background: only the end of a sign-in raises an alert. */
export const quietly = (failure: Failure): Steps =>
  endsSignIn(failure) ? handleErrors(failure) : undefined;

/** Replaces `handleErrors` where the screen shows a failure itself: only a caller with a callback gets an alert. */
export const alertIfAwaited = (failure: Failure, { callback }: { callback?: unknown }): Steps =>
  (callback ? handleErrors : quietly)(failure);

export function worker<Payload>(
  creator: Creator<Payload>,
  job: Job<NoInfer<Payload>>,
): Worker<Payload> {
  const { busy, once, latest, until = [], repeatable, lost, run } = job;
  const { failed = (failure: Failure) => handleErrors(failure), inherit = (newer) => newer } = job;
  const { type } = creator;
  const endings = until.map((ending) => ending.type);
  const rule = once ?? latest;
  const keyOf = (payload: Payload) => (typeof rule === 'function' ? rule(payload) : undefined);

  function* work(payload: Payload): SagaGenerator<boolean> {
    const isCovering = typeof busy === 'function' ? busy(payload) : busy;
    const report = (progress: Progress) =>
      put(setProgress({ type, key: keyOf(payload), progress }));
    // Stays undefined if the work is cancelled.
    let progress: Progress;
    try {
      yield* report('running');
      if (isCovering) yield* put(setLoading(true));
      const { ended } = yield* race({
        ended: take([resetToken.type, ...endings]),
        done: call(run, payload),
      });
      if (!ended) progress = 'done';
    } catch (error) {
      const failure = toFailure(error);
      if (__DEV__) console.debug(`${type} failed:`, failure.status, failure.message);
      progress = 'failed';
      if (repeatable) failure.isLost = false;
      if (failure.isLost) {
        yield* handleErrors(failure);
        if (lost) yield* call(lost, payload);
        reloadShown();
      } else {
        yield* treat(failure, payload);
      }
    } finally {
      // Before anything else: if a newer run has cancelled this one, the newer report must come last.
      yield* report(progress);
      if (isCovering) yield* put(setLoading(false));
    }
    return progress === 'done';
  }

  function* treat(failure: Failure, payload: Payload) {
    try {
      yield* call(failed, failure, payload);
    } catch (error) {
      yield* handleErrors(toFailure(error));
    }
  }

  function* watch(): SagaGenerator<void> {
    const running = new Map<unknown, { task: Task; payload: Payload }>();
    while (true) {
      const action = yield* take([type, ...endings]);
      if (!creator.match(action)) {
        // It is one of `until`, which also ends the work itself: see `race` above.
        yield* put(forgetProgress({ type }));
        continue;
      }
      let { payload } = action;
      const key = keyOf(payload);
      const earlier = running.get(key);
      if (earlier?.task.isRunning()) {
        if (once) continue;
        payload = inherit(payload, earlier.payload);
        yield* cancel(earlier.task);
      }
      // Detached, so that no error can stop the watcher.
      const task = yield* spawn(work, payload);
      if (!rule) continue;
      running.set(key, { task, payload });
      // The payload holds the screen's callback, and so the whole screen.
      const drop = () => running.get(key)?.task === task && running.delete(key);
      void task.toPromise().then(drop, drop);
    }
  }

  // By `call`, not `yield* work()`: after a cancel, the `yield*` in the `finally` would let the outer worker go on.
  return Object.assign((...[payload]: Payload[]) => call(work, payload), { watch });
}

const toFailure = (error: unknown) =>
  error instanceof Failure ? error : new Failure({ message: String(error) }, error);

/**
 * Calls the screen back a moment later, outside the running worker: the screen may dispatch an action that cancels
 * this worker.
 */
export function* answer<Values extends unknown[]>(
  callback: ((...values: Values) => void) | undefined,
  ...values: Values
): SagaGenerator<void> {
  if (!callback) return;
  yield* call(async () => {
    await null;
    callback(...values);
  });
}

/** Replaces `handleErrors`: the screen's callback gets these error codes and explains them. */
export const answerCodes = (...codes: number[]) =>
  function* (
    failure: Failure,
    { callback }: { callback?: (errorCode: number) => void },
  ): SagaGenerator<void> {
    const { errorCode } = failure;
    if (errorCode !== undefined && codes.includes(errorCode)) yield* answer(callback, errorCode);
    else yield* handleErrors(failure);
  };
