import type { SagaGenerator } from 'typed-redux-saga';

import { Failure, type Envelope } from '@/core/backend/api';

/** The backend refuses to list the sessions of somebody who has none, or has never been a mentor. */
const NO_SESSIONS = [70004, 70005];

/** Answers such a refusal with an empty page. */
export function* orNone<Data>(asked: SagaGenerator<Envelope<Data>>): SagaGenerator<Envelope<Data>> {
  try {
    return yield* asked;
  } catch (error) {
    if (error instanceof Failure && NO_SESSIONS.includes(error.errorCode ?? 0)) return {};
    throw error;
  }
}
