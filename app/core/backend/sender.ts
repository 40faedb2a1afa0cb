import type { PayloadAction } from '@reduxjs/toolkit';
import type { Dayjs } from 'dayjs';
import { select, type SagaGenerator } from 'typed-redux-saga';

import type { TextKey } from '@/i18n';

import { now } from '../clock';
import { tokenObject } from '../session/app-selectors';
import { Failure, type Envelope } from './api';
import { endsSignIn } from './handle-errors';
import { answer, worker, type Job, type Worker } from './worker';

interface Creator<Payload> {
  type: string;
  match(action: unknown): action is PayloadAction<Payload>;
}

interface Sending<Payload, Reply> {
  send: (payload: Payload) => SagaGenerator<Reply>;
  /**
   * Called before the same is sent again after a lost answer. It returns the reply if exactly this is there
   * already, and nothing more is sent. In doubt it returns undefined: what is there twice can be removed, what
   * was overwritten is gone. It only reads, by `look`.
   */
  recover?: (payload: Payload) => SagaGenerator<Reply | undefined>;
  /**
   * Takes the place of `send` after a lost answer, also when something was changed since. Only for what is known
   * by a sure key, or can be there but once: it goes on with what has arrived.
   */
  resend?: (payload: Payload) => SagaGenerator<Reply>;
  /** Where the user can see whether it has arrived, for what has neither. */
  seenIn?: TextKey;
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

/** Lost answers older than this, in minutes, are forgotten. */
const MEMORY = 15;

/** Sends, with a look at what is there already when an answer was lost before. */
export function sendingOnce<Payload, Reply>(job: Sending<Payload, Reply>) {
  const { send, recover, resend, seenIn } = job;
  /** What was sent without an answer. */
  let lost: { userId?: string; content: string; time: Dayjs }[] = [];

  return function* (payload: Payload): SagaGenerator<Reply> {
    const { id: userId } = yield* select(tokenObject);
    const content = JSON.stringify(payload);
    lost = lost.filter(
      (each) => each.userId === userId && now().diff(each.time, 'minute') < MEMORY,
    );
    // Of two that differ, what is found may be the other one.
    const isSame = lost.length > 0 && lost.every((each) => each.content === content);
    try {
      const found = isSame && recover ? yield* recover(payload) : undefined;
      const reply = found ?? (yield* (lost.length > 0 && resend ? resend : send)(payload));
      lost = lost.filter((each) => each.content !== content);
      return reply;
    } catch (error) {
      if (error instanceof Failure && error.isLost) {
        // A look that has failed has sent nothing.
        const isSent = !error.isRecoverable;
        Object.assign(error, { isRecoverable: !!(recover || resend), seenIn });
        if (isSent && !isSame) lost.push({ userId, content, time: now() });
      }
      throw error;
    }
  };
}

/**
 * Reads what is there. Refused with 400, nothing is there. Without an answer nobody knows, and the sending is as
 * lost as before.
 */
export function* look<Data>(asked: SagaGenerator<Envelope<Data>>): SagaGenerator<Data | undefined> {
  try {
    return (yield* asked).data;
  } catch (error) {
    if (!(error instanceof Failure)) throw error;
    if (error.status === 400) return undefined;
    error.isLost = error.isRecoverable = !endsSignIn(error);
    throw error;
  }
}

/** Whether a record is what was sent, in every field of it. The backend may have added others, such as ids. */
export function holds(stored: unknown, sent: unknown): boolean {
  if (typeof sent !== 'object' || sent === null) return (stored ?? '') === (sent ?? '');
  const isAsLong =
    !Array.isArray(sent) || sent.length === (stored as unknown[] | undefined)?.length;
  return (
    isAsLong && Object.entries(sent).every(([name, value]) => holds(Object(stored)[name], value))
  );
}

/**
 * The worker for what a user submits: it covers the screen, ignores a second tap, sends, and calls back.
 * Where more has to be done, there is `worker`.
 */
export function sender<Payload extends { callback?: (value: never) => void }, Reply>(
  creator: Creator<Payload>,
  job: SenderJob<NoInfer<Payload>, Reply>,
): Worker<Payload> {
  const { send, recover, resend, seenIn, tells, ...rest } = job;
  const sendOnce = sendingOnce<Payload, Reply>({ send, recover, resend, seenIn });
  return worker<Payload>(creator, {
    once: true,
    busy: true,
    ...rest,
    *run(payload) {
      const reply = yield* sendOnce(payload);
      yield* answer(payload.callback, tells?.(reply) as never);
    },
  });
}
