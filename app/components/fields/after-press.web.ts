/**
 * A field loses the focus when the mouse button goes down, but the click follows when it comes up. If the page
 * moves in between, the click misses its target: such changes wait until after the click.
 */
export function afterPress(act: () => void) {
  if (document.querySelector(':active'))
    addEventListener('mouseup', () => setTimeout(act), { once: true });
  else act();
}
