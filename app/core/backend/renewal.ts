import type { Task } from 'redux-saga';
import { call, join, put, race, select, spawn, take, type SagaGenerator } from 'typed-redux-saga';

import { tokenObject } from '../session/app-selectors';
import { resetToken, saveRefreshedTokens, type Tokens } from '../session/session-actions';
import { Failure, type Token } from './api';
import { endsSignIn, SESSION_ENDED } from './handle-errors';
import { refreshUserToken } from './user-api';

let renewal: Task<Failure | undefined> | undefined;

/**
 * The token that has taken the place of a refused one. One renewal runs at a time, and the others wait
 * for it. Undefined where none can be had: company users sign in anew.
 */
export function* renewedToken(refused: Failure): SagaGenerator<Token | undefined> {
  const { status, token } = refused;
  const tokens = yield* select(tokenObject);
  const canRenew = status === 401 && tokens.userType === 'ExternalUser' && !endsSignIn(refused);
  if (!token || !canRenew) return undefined;
  if (token === tokens.accessToken) {
    // It runs detached: the screen that asked may close, and others wait for it, too.
    if (!renewal?.isRunning()) renewal = yield* spawn(renew, tokens);
    const failure = yield* join(renewal);
    if (failure) throw failure;
  }
  const { accessToken } = yield* select(tokenObject);
  return accessToken === token ? undefined : accessToken;
}

function* renew({ accessToken, refreshToken }: Tokens): SagaGenerator<Failure | undefined> {
  try {
    const { answer } = yield* race({
      answer: call(refreshUserToken, { accessToken, refreshToken }, accessToken ?? null),
      signedOut: take(resetToken),
    });
    if (!answer) return undefined;
    const tokens = answer.success ? answer.data.data : undefined;
    if (!tokens?.accessToken) return new Failure({ message: 'The backend gave no token.' });
    yield* put(saveRefreshedTokens(tokens));
    return undefined;
  } catch (error) {
    const failure = error as Failure;
    // The call that waits for it was refused, and has not arrived.
    failure.isLost = false;
    if (failure.status !== 401) return failure;
    const { errorCode = SESSION_ENDED } = failure;
    const reply = { errorCode: endsSignIn(failure) ? errorCode : SESSION_ENDED };
    return new Failure({ status: 401, reply, token: accessToken });
  }
}
