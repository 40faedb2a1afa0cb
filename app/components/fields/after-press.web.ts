/**
 * A mouse button takes the focus from a field when it goes down, and clicks when it comes up. What
 * moves the page in between lets the click miss: it waits until after that.
 */
export function afterPress(act: () => void) {
  if (document.querySelector(':active'))
    addEventListener('mouseup', () => setTimeout(act), { once: true });
  else act();
}
