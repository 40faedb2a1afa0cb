let last: Promise<unknown> = Promise.resolve();

/** Asks one question after the other: Android counts a second one as refused while the first is still open. */
export function inTurn<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  const answer = last.then(ask);
  last = answer.catch(() => undefined);
  return answer;
}
