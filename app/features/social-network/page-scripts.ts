/*
 * Builds, as strings, the JavaScript that runs inside the network's web page. Small helpers write
 * the expressions that find, click and report, and the larger scripts are put together from them.
 * The start script restyles the page and posts its events; a switch script clicks the page's own
 * controls, then polls until the target tab shows its mark and posts the matching message. The
 * selectors rely on the page's markup, and a click on a missing element does nothing.
 */
import { fontFamilyCss } from './font-faces';
import type { Message, Tab } from './tabs';

/**
 * Tests presence in the document, not visibility. The selector stands between backticks in the
 * page, so it may contain both kinds of quotes but no backtick.
 */
const isShown = (selector: string) => `document.querySelector(\`${selector}\`)`;
const click = (selector: string) => `${isShown(selector)}?.click();`;
const say = (message: Message) => `window.ReactNativeWebView.postMessage('${message}');`;
/**
 * The whole trimmed text must match, not a part of it. The text stands in single quotes, so it
 * can't contain an apostrophe.
 */
const holds = (selector: string, text: string) =>
  `[...document.querySelectorAll(\`${selector}\`)].some((each) => each.textContent.trim() === '${text}')`;

const POST_FIELD = '[class*="fileUploadDragDropPlaceholderTarget"]';
const POST_CLOSE = '[title="Close publisher panel"]';
/**
 * Without a panel the left side is undefined, so the comparison is simply false.
 */
const isPostOpen = `${isShown('[class*="ms-Panel-headerText"]')}?.textContent.trim() === 'Share something with this community'`;

/**
 * `with-close` is set by the scripts in `open`: the feed adds it, the communities remove it.
 * Without it, buttons labelled "Close" stay hidden.
 */
const socialStyle = `
  header, [aria-label="Show additional information pane"] { display: none !important; }
  body:not(.with-close) button[aria-label="Close"] { display: none !important; }
  [class*="subHeader"] { opacity: 0; }
  [class*="narrowPublisherPlaceholder"], [class*="card"] {
    border: 1px solid #DFE6F3; border-radius: 20px; box-shadow: 0 10px 4px #DFE6F340;
  }
  [class*="card"] { margin-bottom: 10px; }
  .ms-Overlay--dark { background: none; }
  body { margin-top: -5em; padding-left: 10px; padding-right: 10px; }
  * { font-family: Belora; }
  .ms-Panel-main { width: 100% !important; animation: none !important; }
  [class*="homeSidebar"] { width: 100%; margin-left: 0; }
  .ms-Panel-content { padding-left: 10px; padding-right: 10px; }`;

/** Makes a page look like the app, and reports its events to the app. */
export const startScript = `(() => {
  const style = document.createElement('style');
  style.textContent = ${JSON.stringify(fontFamilyCss + socialStyle)};
  const viewport = document.createElement('meta');
  viewport.name = 'viewport';
  viewport.content = 'width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no';
  document.head.append(viewport, style);

  const once = (isThere, tell) => {
    const timer = setInterval(() => {
      if (!isThere()) return;
      clearInterval(timer);
      tell();
    }, 1000);
  };
  const bridge = setInterval(() => {
    if (!window.ReactNativeWebView?.postMessage) return;
    clearInterval(bridge);
    setInterval(() => {
      if (${isShown('[aria-label="Inbox"] [class*="badge"]')}) ${say('inboxBadgeVisible')}
      else ${say('inboxBadgeHidden')}
    }, 5000);
    setInterval(() => {
      if (${isPostOpen}) ${say('postDialogVisible')}
      else ${say('postDialogHidden')}
    }, 2000);
    once(() => ${isShown('[class*="subHeader"]')}, () => { ${say('toolbarVisible')} });
    once(() => ${isShown(POST_FIELD)}, () => { ${say('postFieldVisible')} });
  }, 200);
})();`;

/** The network's pages have a bar at the top, which the app hides. The sign-in page has none. */
export const pullUp = `document.body.style.marginTop = '-5em';`;
/**
 * The inline margin wins over the -5em of the style sheet, which is in force on the sign-in page
 * too.
 */
export const showWhole = `document.body.style.marginTop = '0';`;
export const widenPanel = `${isShown('.ms-Panel-main')}?.style.setProperty('width', '100%');`;

const closeOverlay = click('.ms-Overlay');
const closePost = click(POST_CLOSE);
const open: Record<Tab, string> = {
  feed: `${click('[aria-label="Feed"]')} document.body.classList.add('with-close');`,
  communities: `${click('[aria-label="My Communities"]')} document.body.classList.remove('with-close');`,
  post: click(POST_FIELD),
  inbox: click('[aria-label="Inbox"]'),
};

/**
 * The mark is an expression that `waitFor` evaluates every 500 ms; the message tells `follow` in
 * tabs.ts which tab has arrived.
 */
const marks: Record<Tab, [mark: string, message: Message]> = {
  feed: [isShown(POST_FIELD), 'newsFeedLoaded'],
  communities: [holds('[class*="communitiesSection"] span', 'Favorites'), 'communitiesLoaded'],
  post: [isPostOpen, 'postLoaded'],
  inbox: [holds('[class*="main"] span', 'Inbox'), 'inboxLoaded'],
};

/** Only waits for the last switch. An earlier one would select the wrong tab. */
const waitFor = (tab: Tab) => `
  clearInterval(window.switching);
  window.switching = setInterval(() => {
    if (!(${marks[tab][0]})) return;
    clearInterval(window.switching);
    ${say(marks[tab][1])}
  }, 500);`;

const later = (script: string) => `setTimeout(() => { ${script} }, 200);`;

/** The script that switches from one tab to another. */
export function switchScript(from: Tab, to: Tab) {
  const arrive = open[to] + waitFor(to);
  if (from === 'post') {
    // The feed lies under the post panel, so closing the panel is enough and no click on Feed is
    // needed.
    if (to === 'feed') return closePost + waitFor('feed');
    return to === 'communities' ? later(closePost + arrive) : closePost + arrive;
  }
  // Only the communities leave an overlay to close. From the inbox to a post, the script clicks
  // Feed, then the post field, and waits for the panel's heading.
  const leave = from === 'communities' ? closeOverlay : '';
  if (to === 'feed' && from === 'communities') return leave + later(arrive);
  // Posts are written in the feed.
  return leave + (to === 'post' && from !== 'feed' ? open.feed : '') + arrive;
}

/**
 * Has an effect only once the close button exists, so it has to run after `postLoaded`. A click
 * from a script triggers the listener as well.
 */
export const watchPostClose = `
  ${isShown(POST_CLOSE)}?.addEventListener('click', () => { ${say('postDialogClosed')} });`;
