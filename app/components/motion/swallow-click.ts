/** Letting go after a drag is no tap on what lies beneath. For browsers. */
export function swallowClick(box: HTMLElement) {
  const stop = (event: Event) => event.stopPropagation();
  box.addEventListener('click', stop, { capture: true, once: true });
  setTimeout(() => box.removeEventListener('click', stop, true));
}
