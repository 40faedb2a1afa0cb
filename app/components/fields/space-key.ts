/** In browsers, Space presses buttons only: this adds it to whatever else can be chosen. */
export const onSpace = (press: () => void) => {
  const onKeyDown = (event: { key: string; preventDefault: () => void }) => {
    if (event.key !== ' ') return;
    event.preventDefault();
    press();
  };
  return { onKeyDown } as object;
};
