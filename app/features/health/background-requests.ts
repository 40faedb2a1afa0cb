import type { SagaGenerator } from 'typed-redux-saga';

import { Failure, type Result, type Token } from '@/core/api';
import { request } from '@/core/request';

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
