import type { Task } from 'redux-saga';
import { call, join, put, race, select, spawn, take, type SagaGenerator } from 'typed-redux-saga';

import { tokenObject } from '../session/app-selectors';
import { resetToken, saveRefreshedTokens, type Tokens } from '../session/session-actions';
import { Failure, type Token } from './api';
import { endsSignIn, SESSION_ENDED } from './handle-errors';
import { refreshUserToken } from './user-api';

let renewal: Task<Failure | undefined> | undefined;

/**
 * A new token for a refused one. One renewal runs at a time, and the other calls wait for it. Undefined for company
 * users: they have to sign in again.
 */
export function* renewedToken(refused: Failure): SagaGenerator<Token | undefined> {
  const { status, token } = refused;
  const tokens = yield* select(tokenObject);
  const canRenew = status === 401 && tokens.userType === 'ExternalUser' && !endsSignIn(refused);
  if (!token || !canRenew) return undefined;
  if (token === tokens.accessToken) {
    // Detached: the screen that asked may close while other calls still wait.
    if (!renewal?.isRunning()) renewal = yield* spawn(renew, tokens);
    const failure = yield* join(renewal);
    // Each call gets its own: what becomes known about one does not hold for the others.
    if (failure) throw new Failure(failure, failure);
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
    // The calls that wait were refused. They have not arrived, even if the answer to the renewal was lost.
    failure.isLost = false;
    if (failure.status !== 401) return failure;
    // Every 401 ends the sign-in here, also one with an unknown code.
    const errorCode = endsSignIn(failure) ? failure.errorCode : SESSION_ENDED;
    return new Failure({ status: 401, reply: { errorCode }, token: accessToken });
  }
}
