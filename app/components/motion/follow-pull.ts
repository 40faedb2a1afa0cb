import { swallowClick } from './swallow-click';

interface Pull {
  /** Told how far it was pulled down, in pixels. */
  onMove: (distance: number) => void;
  onRelease: (distance: number) => void;
}

/** Whether a pull means something else there: texts are marked by it, and lists go back to their top first. */
function isTaken(target: EventTarget | null, box: HTMLElement) {
  for (let node = target as HTMLElement | null; node && node !== box; node = node.parentElement)
    if (node.scrollTop > 0 || node.matches('input, textarea, [role=spinbutton]')) return true;
  return false;
}

/** Follows the finger, or the mouse, from a press inside the box down. For browsers. */
export function followPull(box: HTMLElement, { onMove, onRelease }: Pull) {
  let start: { x: number; y: number } | undefined;
  let distance = 0;

  const press = (event: PointerEvent) => {
    // A second finger changes nothing.
    if (!event.isPrimary) return;
    // A row that is gone before the finger leaves it gets the end of the touch all the same, but the box does not.
    for (const end of ['touchend', 'touchcancel'])
      event.target?.addEventListener(end, release, { once: true });
    const isFree = !isTaken(event.target, box);
    start = isFree ? { x: event.clientX, y: event.clientY } : undefined;
    distance = 0;
  };
  const move = ({ clientX, clientY }: Touch | MouseEvent, event: Event) => {
    if (!start) return;
    const down = clientY - start.y;
    const aside = Math.abs(clientX - start.x);
    if (distance === 0 && Math.max(Math.abs(down), aside) < 8) return;
    // The first steps decide: aside turns a page, upwards scrolls.
    if (distance === 0 && down <= aside) return void (start = undefined);
    if (event.cancelable) event.preventDefault();
    getSelection()?.removeAllRanges();
    distance = Math.max(1, down);
    onMove(distance);
  };
  const release = () => {
    if (!start || distance === 0) return;
    start = undefined;
    swallowClick(box);
    onRelease(distance);
  };

  const life = new AbortController();
  const { signal } = life;
  const touch = { signal, passive: false };
  box.addEventListener('pointerdown', press, { signal });
  box.addEventListener('touchmove', (event) => move(event.touches[0], event), touch);
  addEventListener('mousemove', (event) => event.buttons === 1 && move(event, event), { signal });
  addEventListener('mouseup', release, { signal });
  return () => life.abort();
}
