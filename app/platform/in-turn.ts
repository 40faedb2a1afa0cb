let last: Promise<unknown> = Promise.resolve();

/** Lets a question of the phone wait for the one before: Android takes any that comes meanwhile for refused. */
export function inTurn<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  const answer = last.then(ask);
  last = answer.catch(() => undefined);
  return answer;
}
