import type { UnknownAction } from '@reduxjs/toolkit';
import { put, type SagaGenerator } from 'typed-redux-saga';

import { Failure, type Result, type Token } from '@/core/api';
import { handleErrors } from '@/core/handle-errors';
import { request } from '@/core/request';

/** For what loads by itself: its card shows that it failed. Only the end of the sign-in is told. */
export function* silently(failure: Failure): SagaGenerator<void> {
  if (failure.status === 401) yield* handleErrors(failure);
}

/** For what may not be there yet: undefined when the backend answers 400. */
export function* requestIfAny<Reply>(
  send: (token: Token) => Promise<Result<Reply>>,
): SagaGenerator<Reply | undefined> {
  try {
    return yield* request(send);
  } catch (error) {
    if (error instanceof Failure && error.status === 400) return undefined;
    throw error;
  }
}

/** What could not be sent may have arrived all the same, and only the reply was lost: asks the backend what it knows. */
export function* lookAgain(failure: Failure, load: () => UnknownAction): SagaGenerator<void> {
  if (failure.status !== 401) yield* put(load());
}
