import { call, select, type SagaGenerator } from 'typed-redux-saga';

import { token as tokenSelector } from '../session/app-selectors';
import { Failure, type Envelope, type Result, type Token } from './api';
import { renewedToken } from './renewal';

/**
 * Makes one backend call with the current access token and returns the reply: `request(api.getQuiz, id)`.
 * A refused call throws a `Failure`: the lines after `request` run on success only.
 */
export function* request<Reply, Given extends unknown[]>(
  send: (token: Token, ...given: Given) => Promise<Result<Reply>>,
  ...given: NoInfer<Given>
): SagaGenerator<Reply> {
  const attempt = (token: Token) => call(replyOf<Reply>, () => send(token, ...given), token);
  const token = (yield* select(tokenSelector)) ?? null;
  try {
    return yield* attempt(token);
  } catch (error) {
    const renewed = error instanceof Failure && (yield* renewedToken(error));
    if (!renewed) throw error;
    return yield* attempt(renewed);
  }
}

async function replyOf<Reply>(send: () => Promise<Result<Reply>>, token: Token) {
  const result = await send();
  if (result.success) return result.data;
  const { data: reply, isLost } = result;
  const { status, message } = reply;
  // After a lost answer, `reply` does not come from the backend: it only describes the failure.
  throw new Failure(isLost ? { status, message, token, isLost } : { status, reply, token });
}

/** Replaces missing data by `none`: a good reply without data means that there is nothing. */
export function* orEmpty<Data, None = Data>(
  asked: SagaGenerator<Envelope<Data>>,
  none: None,
): SagaGenerator<Envelope<Data | None>> {
  const reply = yield* asked;
  return { ...reply, data: reply.data ?? none };
}

/** The same for backends that refuse the call if there is nothing: with 400, or only with these error codes. */
export function* orNone<Data, None = Data>(
  asked: SagaGenerator<Envelope<Data>>,
  none: None,
  codes?: number[],
): SagaGenerator<Envelope<Data | None>> {
  try {
    return yield* orEmpty(asked, none);
  } catch (error) {
    if (!(error instanceof Failure)) throw error;
    const { status, errorCode } = error;
    const isNone = codes ? codes.some((code) => code === errorCode) : status === 400;
    if (!isNone) throw error;
    return { data: none };
  }
}
