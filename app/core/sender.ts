import type { PayloadAction } from '@reduxjs/toolkit';
import type { Dayjs } from 'dayjs';
import { select, type SagaGenerator } from 'typed-redux-saga';

import { Failure } from './api';
import { tokenObject } from './app-selectors';
import { now } from './clock';
import { answer, overlay, worker, type Job, type Worker } from './worker';

interface Creator<Payload> {
  type: string;
  match(action: unknown): action is PayloadAction<Payload>;
}

export interface Lost<Payload> {
  /** When it was first tried: what is older is something else. */
  since: Dayjs;
  /** Says that nothing was changed since. What has no key of its own is another wish otherwise. */
  isSame: boolean;
  /** Everything that may have arrived. */
  payloads: Payload[];
}

interface Sending<Payload, Reply> {
  send: (payload: Payload) => SagaGenerator<Reply>;
  /**
   * Finds what must not be there twice. After a lost answer the next try asks this first: for what the first
   * has made, if it has arrived after all. Then nothing more is sent.
   */
  recover?: (payload: Payload, lost: Lost<Payload>) => SagaGenerator<Reply | undefined>;
}

type Told<Payload> = Payload extends { callback?: (value: infer Value) => void } ? Value : never;

/** The screen is told by it when the work is done. May be left out where its callback asks for nothing. */
type Telling<Payload, Reply> =
  undefined extends Told<Payload>
    ? { tells?: (reply: Reply) => Told<Payload> }
    : { tells: (reply: Reply) => Told<Payload> };

type SenderJob<Payload, Reply> = Sending<Payload, Reply> &
  Partial<Pick<Job<Payload>, 'busy' | 'once' | 'repeatable' | 'failed' | 'lost'>> &
  Telling<Payload, Reply>;

/** This many minutes may lie between the phone's clock and the backend's. */
const TOLERANCE = 1;
/** After this many minutes the same content is another wish. */
const MEMORY = 15;

/** `send`, with a look at what has arrived before whenever an answer was lost. */
export function sendingOnce<Payload, Reply>({ send, recover }: Sending<Payload, Reply>) {
  let tries: { userId?: string; payload: Payload; since: Dayjs }[] = [];

  return function* (payload: Payload): SagaGenerator<Reply> {
    const { id: userId } = yield* select(tokenObject);
    const time = now();
    const isOpen = (each: (typeof tries)[0]) =>
      each.userId === userId && time.diff(each.since, 'minute') < MEMORY;
    tries = tries.filter(isOpen);
    const what = JSON.stringify(payload);
    const same = tries.find((each) => JSON.stringify(each.payload) === what);
    const first = same ?? tries.at(0);
    try {
      const payloads = tries.map((each) => each.payload);
      const recovered =
        first && recover
          ? yield* recover(payload, { since: first.since, isSame: !!same, payloads })
          : undefined;
      const reply = recovered ?? (yield* send(payload));
      tries = tries.filter((each) => each !== same);
      return reply;
    } catch (error) {
      if (error instanceof Failure && error.isLost) {
        error.isRecoverable = !!recover;
        if (!same) tries.push({ userId, payload, since: time.subtract(TOLERANCE, 'minute') });
      }
      throw error;
    }
  };
}

/**
 * The worker for what a user submits: it covers the screen, ignores a second tap, sends, and calls back.
 * Where more has to be done, there is `worker`.
 */
export function sender<Payload extends { callback?: (value: never) => void }, Reply>(
  creator: Creator<Payload>,
  job: SenderJob<NoInfer<Payload>, Reply>,
): Worker<Payload> {
  const { send, recover, tells, ...rest } = job;
  const sendOnce = sendingOnce<Payload, Reply>({ send, recover });
  return worker<Payload>(creator, {
    once: true,
    busy: overlay,
    ...rest,
    *run(payload) {
      const reply = yield* sendOnce(payload);
      yield* answer(payload.callback, tells?.(reply) as never);
    },
  });
}
