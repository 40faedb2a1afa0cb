/** The app has a header of its own, and zooms nothing. */
const fitIn = `
  document.head.insertAdjacentHTML(
    'beforeend',
    '<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no">' +
      '<style>app-header { display: none }</style>',
  );`;

/** Reports the text of the portal's header, which changes while the user navigates inside a page. */
export const inPortal = `${fitIn}
  const tellHeader = () => {
    if (!window.ReactNativeWebView) return setTimeout(tellHeader, 200);
    const value = document.querySelector('app-header p')?.textContent.trim();
    const message = value ? { type: 'headerTextVisible', value } : { type: 'headerTextHidden' };
    window.ReactNativeWebView.postMessage(JSON.stringify(message));
    setTimeout(tellHeader, 1000);
  };
  tellHeader();`;

/** Partners' sites mark their header like this. */
export const elsewhere = `${fitIn}
  document.querySelector('.et-l')?.style.setProperty('display', 'none');`;

/** The text of the portal's header, if the message holds it. */
export function headerTextIn(message: string): string | undefined {
  try {
    const { type, value } = Object(JSON.parse(message));
    return type === 'headerTextVisible' && typeof value === 'string' ? value : undefined;
  } catch {
    return undefined;
  }
}
