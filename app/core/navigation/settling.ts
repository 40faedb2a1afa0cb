/** This is longer than between two taps that are one to the user, shorter than anybody takes to aim anew. */
const TIME = 400;

let end = 0;

/** Called whenever a screen or a layer comes or goes: a tap meant for the one before must not hit it. */
export function settle() {
  end = performance.now() + TIME;
}

/** Whether a tap was made too early: by its own time, since a busy phone handles it later. */
export const isTooEarly = ({ timeStamp }: { timeStamp: number }) => timeStamp < end;
