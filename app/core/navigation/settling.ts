/** Longer than the pause in a double tap, shorter than the time that a new tap needs. */
const TIME = 400;

let end = 0;

/** Call it when a screen or a layer opens or closes: a tap meant for the old one must not hit the new one. */
export function settle() {
  end = performance.now() + TIME;
}

/** Whether a tap came too early. Its own time counts, since a busy phone handles it later. */
export const isTooEarly = ({ timeStamp }: { timeStamp: number }) => timeStamp < end;
