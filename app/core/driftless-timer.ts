import { now } from './clock';

/**
 * Ticks by the clock: a late tick shortens the next wait, and missed ones follow at once, so that
 * what counts the ticks keeps step with the time.
 */
export class DriftlessTimer {
  #due: number;
  #pending?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly interval: number,
    private readonly onTick: () => void,
  ) {
    this.#due = now().valueOf() + interval;
    this.#wait();
  }

  clear() {
    clearTimeout(this.#pending);
    this.#pending = undefined;
  }

  #wait() {
    this.#pending = setTimeout(
      () => {
        const ticking = this.#pending;
        this.onTick();
        this.#due += this.interval;
        if (this.#pending === ticking) this.#wait();
      },
      Math.max(0, this.#due - now().valueOf()),
    );
  }
}
