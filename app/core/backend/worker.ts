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
  /** Covers the screen while it runs. What loads shows that by itself: see `useProgress`. */
  busy?: true | ((payload: Payload) => boolean);
  /** A second tap does nothing while the first still runs; per record when a key is given. */
  once?: Key<Payload>;
  /** A newer action ends the one still running; per list or tab when a key is given. */
  latest?: Key<Payload>;
  /** Actions after which nobody wants the reply any more. Signing out is always one. */
  until?: { type: string }[];
  /** Doing it twice does no harm: a lost answer is a failure like any other. */
  repeatable?: boolean;
  run: (payload: Payload) => Steps;
  /**
   * Replaces `handleErrors`: call it for every failure that the feature does not expect. It hears of refusals:
   * a lost answer is told by itself, and what shows then loads anew.
   */
  failed?: (failure: Failure, payload: Payload) => Steps;
  /** What else follows on a lost answer, for a screen that cannot stay as it is. */
  lost?: (payload: Payload) => Steps;
}

export interface Worker<Payload> {
  /** Runs it inside another worker. True when it came to its end. */
  (...payload: undefined extends Payload ? [] : [Payload]): SagaGenerator<boolean>;
  watch: () => SagaGenerator<void>;
}

/** Takes the place of `handleErrors` for what nobody has asked for: no alert tells of it, only of the end of a sign-in. */
export const quietly = (failure: Failure): Steps =>
  endsSignIn(failure) ? handleErrors(failure) : undefined;

export function worker<Payload>(
  creator: Creator<Payload>,
  job: Job<NoInfer<Payload>>,
): Worker<Payload> {
  const { busy, once, latest, until = [], repeatable, lost, run } = job;
  const { failed = (failure: Failure) => handleErrors(failure) } = job;
  const { type } = creator;
  const endings = until.map((ending) => ending.type);
  const rule = once ?? latest;
  const keyOf = (payload: Payload) => (typeof rule === 'function' ? rule(payload) : undefined);

  function* work(payload: Payload): SagaGenerator<boolean> {
    const isCovering = typeof busy === 'function' ? busy(payload) : busy;
    const report = (progress: Progress) =>
      put(setProgress({ type, key: keyOf(payload), progress }));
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
      if (!failure.isLost) yield* treat(failure, payload);
      else {
        yield* handleErrors(failure);
        if (lost) yield* call(lost, payload);
        reloadShown();
      }
    } finally {
      // This comes first: when a newer run has ended this one, its own report must come last.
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
    const running = new Map<unknown, Task>();
    while (true) {
      const action = yield* take([type, ...endings]);
      if (!creator.match(action)) {
        yield* put(forgetProgress({ type }));
        continue;
      }
      const { payload } = action;
      const key = keyOf(payload);
      const earlier = rule && running.get(key);
      if (earlier?.isRunning()) {
        if (once) continue;
        yield* cancel(earlier);
      }
      // It runs detached, so that not even an error in the error handling stops the watcher.
      running.set(key, yield* spawn(work, payload));
    }
  }

  // It does not run `work` itself: a cancelled `yield*` goes on when the inner `finally` yields.
  return Object.assign((...[payload]: Payload[]) => call(work, payload), { watch });
}

const toFailure = (error: unknown) =>
  error instanceof Failure ? error : new Failure({ message: String(error) }, error);

/** Calls back to the screen that asked. What it dispatches then works as after a tap, even if it ends this worker. */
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

/** Takes the place of `handleErrors`: these codes go to the screen that asked, and only the others there. */
export const answerCodes = (...codes: number[]) =>
  function* (
    failure: Failure,
    { callback }: { callback?: (errorCode: number) => void },
  ): SagaGenerator<void> {
    const { errorCode } = failure;
    if (errorCode !== undefined && codes.includes(errorCode)) yield* answer(callback, errorCode);
    else yield* handleErrors(failure);
  };
