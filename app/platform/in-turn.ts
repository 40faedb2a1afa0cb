/**
 * Android loses an answer if it makes the app's window anew, or if a web page asks something at the same time. Then
 * the next question has to come, too.
 */
const LONGEST = 60_000;

let last: Promise<unknown> = Promise.resolve();

/** Asks one question after the other: Android counts a second one as refused while the first is still open. */
export function inTurn<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  const answer = last.then(ask);
  last = last.then(
    () =>
      new Promise<void>((resolve) => {
        const timer = setTimeout(resolve, LONGEST);
        const end = () => {
          clearTimeout(timer);
          resolve();
        };
        answer.then(end, end);
      }),
  );
  return answer;
}
