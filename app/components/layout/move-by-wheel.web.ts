import type { ScrollView } from 'react-native';

/** Lets a mouse move a row that scrolls sideways by its wheel. At the end of the row, the page scrolls on. */
export function moveByWheel(row: ScrollView | null) {
  const node = row?.getScrollableNode() as HTMLElement | undefined;
  const move = (event: WheelEvent) => {
    // A touchpad moves sideways by itself, and with the Ctrl key the page is zoomed.
    if (!node || event.deltaX !== 0 || event.ctrlKey) return;
    const before = node.scrollLeft;
    node.scrollLeft += event.deltaY;
    if (node.scrollLeft !== before) event.preventDefault();
  };
  node?.addEventListener('wheel', move, { passive: false });
  return () => node?.removeEventListener('wheel', move);
}
