import type { ScrollView } from 'react-native';

import { swallowClick } from '../motion/swallow-click';

/** Lets a mouse do what a finger does: browsers scroll sideways by touch and by wheel only. */
export function dragByMouse(
  scroll: ScrollView | null,
  onRelease: (x: number, towards: number) => void,
) {
  const node = scroll?.getScrollableNode() as unknown as HTMLElement | undefined;
  if (!node) return undefined;
  let start: { x: number; left: number } | undefined;
  let hasMoved = false;

  const life = new AbortController();
  const { signal } = life;
  const press = ({ button, clientX }: MouseEvent) => {
    if (button === 0) start = { x: clientX, left: node.scrollLeft };
    hasMoved = false;
  };
  const move = (event: MouseEvent) => {
    if (!start) return;
    // The page does not hear of every release: not of one outside the window, or over a menu.
    if (event.buttons !== 1) return release(event);
    const distance = event.clientX - start.x;
    hasMoved ||= Math.abs(distance) > 4;
    if (!hasMoved) return;
    event.preventDefault();
    node.style.scrollSnapType = 'none';
    node.scrollLeft = start.left - distance;
  };
  const release = ({ clientX }: MouseEvent) => {
    if (start && hasMoved) {
      swallowClick(node);
      onRelease(node.scrollLeft, Math.sign(start.x - clientX));
      // Switched on earlier, the browser would jump to the end of the animation.
      setTimeout(() => (node.style.scrollSnapType = ''), 500);
    }
    start = undefined;
  };
  node.addEventListener('mousedown', press, { signal });
  addEventListener('mousemove', move, { signal });
  addEventListener('mouseup', release, { signal });
  return () => life.abort();
}
