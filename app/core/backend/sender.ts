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
   * Called if the user sends the same again after a lost answer. If exactly this record exists already, it returns
   * the reply, and nothing is sent. In doubt it returns undefined: the user can delete a second copy, but not
   * restore an overwritten record. It only reads, by `look`.
   */
  recover?: (payload: Payload) => SagaGenerator<Reply | undefined>;
  /**
   * `recover` compares the whole record. Then it also looks if several different ones were lost. Otherwise it might
   * find one that the user has changed since, and the change would seem to have arrived.
   */
  isExact?: boolean;
  /**
   * Replaces `send` after a lost answer, also if the user has changed something since. It continues with the record
   * that has arrived. Only for records with a unique key, or of which there can be only one.
   */
  resend?: (payload: Payload) => SagaGenerator<Reply>;
  /** Where the user can see whether it has arrived, if there is neither `recover` nor `resend`. */
  seenIn?: TextKey;
}

type Told<Payload> = Payload extends { callback?: (value: infer Value) => void } ? Value : never;

/** `tells` makes the value for the screen's callback. It is not needed if the callback takes none. */
type Telling<Payload, Reply> =
  undefined extends Told<Payload>
    ? { tells?: (reply: Reply) => Told<Payload> }
    : { tells: (reply: Reply) => Told<Payload> };

type SenderJob<Payload, Reply> = Sending<Payload, Reply> &
  Partial<Pick<Job<Payload>, 'busy' | 'once' | 'repeatable' | 'failed' | 'lost'>> &
  Telling<Payload, Reply>;

/** After this time a lost answer is forgotten. */
const MINUTES_TO_REMEMBER = 15;

/** Sends, and after a lost answer looks first whether the record exists already. */
export function sendingOnce<Payload, Reply>(job: Sending<Payload, Reply>) {
  const { send, recover, isExact, resend, seenIn } = job;
  /** What was sent without an answer. */
  let lost: { userId?: string; content: string; time: Dayjs }[] = [];

  return function* (payload: Payload): SagaGenerator<Reply> {
    const { id: userId } = yield* select(tokenObject);
    const content = JSON.stringify(payload);
    lost = lost.filter(
      (each) => each.userId === userId && now().diff(each.time, 'minute') < MINUTES_TO_REMEMBER,
    );
    const wasLost = lost.some((each) => each.content === content);
    const mayLook = wasLost && (isExact || lost.length === 1);
    try {
      const found = mayLook && recover ? yield* recover(payload) : undefined;
      const sendNow = lost.length > 0 && resend ? resend : send;
      const reply = found ?? (yield* sendNow(payload));
      lost = lost.filter((each) => each.content !== content);
      return reply;
    } catch (error) {
      if (error instanceof Failure && error.isLost) {
        // `look` marks its own failures as recoverable. Nothing was sent then.
        const isSent = !error.isRecoverable;
        Object.assign(error, { isRecoverable: !!(recover || resend), seenIn });
        if (isSent) {
          lost = lost.filter((each) => each.content !== content);
          lost.push({ userId, content, time: now() });
        }
      }
      throw error;
    }
  };
}

/**
 * Reads for `recover` and `resend`. A refusal with 400 means that there is no record. Any other failure leaves it
 * unknown: the user gets the same alert as before, and can try again.
 */
export function* look<Data>(asked: SagaGenerator<Envelope<Data>>): SagaGenerator<Data | undefined> {
  try {
    return (yield* asked).data;
  } catch (error) {
    if (!(error instanceof Failure)) throw error;
    if (error.status === 400) return undefined;
    const isUnknown = !endsSignIn(error);
    Object.assign(error, { isLost: isUnknown, isRecoverable: isUnknown });
    throw error;
  }
}

/** Whether a stored record equals the sent one. The backend may have added fields, such as ids. */
export function holds(stored: unknown, sent: unknown): boolean {
  if (typeof sent !== 'object' || sent === null) return (stored ?? '') === (sent ?? '');
  const hasSameLength =
    !Array.isArray(sent) || sent.length === (stored as unknown[] | undefined)?.length;
  return (
    hasSameLength &&
    Object.entries(sent).every(([name, value]) => holds(Object(stored)[name], value))
  );
}

/**
 * The worker for what a user submits. It covers the screen, ignores a second tap, sends, and calls back.
 * If more has to be done, use `worker`.
 */
export function sender<Payload extends { callback?: (value: never) => void }, Reply>(
  creator: Creator<Payload>,
  job: SenderJob<NoInfer<Payload>, Reply>,
): Worker<Payload> {
  const { send, recover, isExact, resend, seenIn, tells, ...rest } = job;
  const sendOnce = sendingOnce<Payload, Reply>({ send, recover, isExact, resend, seenIn });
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
