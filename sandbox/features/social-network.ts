/*
 * Renders a small social site on the server, with a feed, an inbox, communities and a form for
 * posts. One page holds these parts, and its script swaps them in and out by their data-part
 * names, changing the address without a new load. The routes go through forMembers, which finds
 * the employee by a cookie or redirects to the sign-in. Posts and the readers of the inbox are
 * kept in memory for as long as the backend object lives.
 */
import { withoutSignIn, type Backend, type Call } from '../backend';
import { employees, employeeWith, type Employee } from '../seeds/employees';
import { day } from '../seeds/values';
import { escaped, sendPage } from '../send-page';

/**
 * For links and redirects that the browser follows. It includes /prod, which the route keys below
 * leave out.
 */
const SITE = '/prod/social';

/**
 * The text is kept as it was typed and is escaped only when shown, and the date is already
 * formatted for display.
 */
interface Post {
  id: string;
  by: Employee;
  text: string;
  date: string;
}

const texts = [
  'The new coverage map of West Java is out. Thank you to everybody who measured on Sundays!',
  'Who joins the morning run around the tower on Friday? We start at 06:00 in the lobby.',
  'Three shops, three happy owners: our first day with the new visit surveys went well.',
  'Lost: one blue umbrella on floor 12. Found: how kind colleagues are. It is back already.',
  'A short film shows how our towers stay on when the power goes. See it at https://example.com/towers',
  'The library has forty new books on leadership. Come by on floor 3.',
];
const communities = ['Network People', 'Running Club', 'Retail Stories', 'Photography'];
/**
 * A letter is left out of the inbox when no employee is found for its sender.
 */
const letters = [
  { by: 'rizky', text: 'Could you look at the drawing for Tomang?' },
  { by: 'nadia', text: 'Your learning day is booked.' },
];

/**
 * The newest comes first, one day apart, as new posts are put at the top too. Authors are taken in
 * steps of three from index 1, so 1, 4, 7 and so on, and the remainder wraps around the end of the
 * list.
 */
const seedPosts = (): Post[] =>
  texts.map((text, at) => ({
    id: `post-${at + 1}`,
    by: employees[(at * 3 + 1) % employees.length],
    text,
    date: day(-at).format('DD/MM/YYYY'),
  }));

/**
 * Escaping must come first: done afterwards, it would turn the new link tags into plain text. An
 * address runs up to the next white space.
 */
const linked = (text: string) =>
  escaped(text).replace(/https:\S+/g, (address) => `<a href="${address}">${address}</a>`);

/**
 * The alternative text is empty because the name stands right beside the picture.
 */
const photoOf = ({ photo }: Employee) =>
  `<img src="/prod/pictures/sample/people/${photo}.png" alt="" />`;

const show = ({ id, by, text, date }: Post) => `
  <article class="thread-card">
    <div class="by">${photoOf(by)}<span><b>${escaped(by.name)}</b><small>${date}</small></span></div>
    <p>${linked(text)}</p>
    <a href="${SITE}/main/threads/${id}">Read the conversation</a>
  </article>`;

const styles = `<style>
  .subHeader { display: flex; gap: 4px; height: 52px; margin: 0 0 18px; }
  .subHeader button { font-size: 11px; padding: 0; }
  .thread-card { padding: 16px; } .thread-card p { margin: 12px 0; }
  .by { display: flex; align-items: center; gap: 12px; } .by img { width: 44px; height: 44px; border-radius: 22px; }
  .narrowPublisherPlaceholder { margin: 0 0 16px; }
  .fileUploadDragDropPlaceholderTarget { background: #fff; color: #5b667e; font-weight: 400; text-align: left; }
  .ms-Overlay { position: fixed; inset: 0; background: #1f2a4466; }
  .ms-Panel-main { position: fixed; inset: 0 0 0 auto; width: 340px; padding: 20px 0; background: #fff; }
</style>`;

/** Like large social networks, the site changes its page without loading a new one. Its parts have the same marks. */
const script = `<script>
  const part = (name) => document.querySelector('[data-part="' + name + '"]');
  // Hidden parts are taken out of the page, so that the app does not find them.
  const templates = Object.fromEntries(['feed', 'inbox', 'communities', 'post'].map((name) => [name, part(name).innerHTML]));
  const fill = (name, isShown) => { part(name).innerHTML = isShown ? templates[name] : ''; };
  const closePanels = () => { fill('communities', false); fill('post', false); };
  const go = (place) => {
    closePanels();
    fill('feed', place === 'feed');
    fill('inbox', place === 'inbox');
    const address = '${SITE}/main/' + place;
    if (location.pathname !== address) history.pushState(null, '', address);
    if (place === 'inbox') document.querySelector('.badge')?.remove();
  };
  document.addEventListener('click', ({ target }) => {
    const button = target.closest('button, .ms-Overlay');
    if (!button) return;
    const name = button.getAttribute('aria-label');
    if (name === 'Feed') go('feed');
    if (name === 'Inbox') go('inbox');
    if (name === 'My Communities') { closePanels(); fill('communities', true); }
    if (button.matches('.fileUploadDragDropPlaceholderTarget')) fill('post', true);
    if (name === 'Close' || button.matches('.ms-Overlay') || button.title === 'Close publisher panel') closePanels();
  });
  go(location.pathname.includes('/inbox') ? 'inbox' : 'feed');
</script>`;

/**
 * Stands outside the data-part blocks, so it stays when the script changes the place. The script
 * finds the buttons by their aria-label, so these must match the names there. The 2 in the badge
 * is fixed text, equal to the number of letters.
 */
const bar = (hasUnread: boolean) => `
  <header class="et-l">Network</header>
  <nav class="subHeader">
    <button aria-label="Feed">Feed</button>
    <button aria-label="My Communities">Communities</button>
    <button aria-label="Inbox">Inbox${hasUnread ? ' <span class="badge">2</span>' : ''}</button>
  </nav>`;

/**
 * Wraps the content in an overlay and a side panel. The script empties the whole block to close it
 * and puts the saved markup back to open it.
 */
const panel = (name: string, body: string) => `
  <div data-part="${name}">
    <div class="ms-Overlay ms-Overlay--dark"></div>
    <div class="ms-Panel-main"><div class="ms-Panel-content">${body}</div></div>
  </div>`;

/**
 * The script reads the markup of feed, inbox, communities and post as soon as it runs. These four
 * parts must therefore be on the page, and the script must come after them; with one missing it
 * would stop at a null element.
 */
const mainPage = (posts: Post[], hasUnread: boolean) => `${styles}${bar(hasUnread)}
  <div data-part="feed">
    <div class="narrowPublisherPlaceholder">
      <button class="fileUploadDragDropPlaceholderTarget">Share something with your colleagues</button>
    </div>
    ${posts.map(show).join('')}
  </div>
  <div data-part="inbox"><section class="mainColumn">
    <h2><span>Inbox</span></h2>
    ${letters
      .map(({ by, text }) => {
        const sender = employeeWith(by);
        return sender
          ? `<div class="thread-card"><div class="by">${photoOf(sender)}<span><b>${escaped(sender.name)}</b><small>${escaped(text)}</small></span></div></div>`
          : '';
      })
      .join('')}
  </section></div>
  ${panel(
    'communities',
    `<button aria-label="Close">Close</button>
    <div class="communitiesSection"><h2><span>Favorites</span></h2>
    ${communities.map((name) => `<p><b>${name}</b></p>`).join('')}</div>`,
  )}
  ${panel(
    'post',
    `<h2 class="ms-Panel-headerText">Share something with this community</h2>
    <form method="post" action="${SITE}/main/feed">
      <label class="field">Your post<textarea name="text" required></textarea></label>
      <button>Post</button>
    </form>
    <p></p><button title="Close publisher panel">Discard</button>`,
  )}
  ${script}`;

export default (): Backend => {
  // Created once per backend and shared by the handlers below, so a post by one member is seen by
  // the others.
  const posts = seedPosts();
  const readers = new Set<string>();

  /** The identity provider signs visitors in, and remembers them by a cookie. */
  const forMembers = (answer: (call: Call, member: Employee) => unknown) =>
    withoutSignIn((call) => {
      // The cookie's value is used as the employee's id. Without the cookie the id is undefined,
      // no member is found, and the visitor is sent to sign in.
      const id = /\bidentity=(\w+)/.exec(call.headers.cookie ?? '')?.[1];
      const member = employeeWith(id);
      if (member) return answer(call, member);
      // URLSearchParams encodes the slashes of the return address, so that it travels as one
      // value.
      const back = new URLSearchParams({ redirect_uri: SITE, state: 'social' });
      return call.reply.redirect(`/prod/identity/company/oauth2/v2.0/authorize?${back}`);
    });
  const main = forMembers(({ reply, params }, { id }) => {
    // Must be read before the next line marks the inbox as read. The first inbox page is still
    // rendered with the badge, which the script then removes; later pages come without it.
    const hasUnread = !readers.has(id);
    if (params.place === 'inbox') readers.add(id);
    return sendPage(reply, 'Network', mainPage(posts, hasUnread));
  });

  return {
    'GET /social': forMembers(({ reply }) => reply.redirect(`${SITE}/main/feed`)),
    'GET /social/main/:place': main,
    'POST /social/main/feed': forMembers(({ body, reply }, by) => {
      // The form arrives as URL-encoded text, which is parsed here. A missing or blank text
      // becomes falsy, so no post is made.
      const text = new URLSearchParams(String(body)).get('text')?.trim();
      const date = day(0).format('DD/MM/YYYY');
      // Posts are never removed, so the length gives a new id: after the six seeded ones comes
      // post-7.
      if (text) posts.unshift({ id: `post-${posts.length + 1}`, by, text, date });
      // With 303 the browser fetches the feed by GET, so reloading the page does not send the post
      // again.
      return reply.redirect(`${SITE}/main/feed`, 303);
    }),
    'GET /social/main/threads/:id': forMembers(({ params, reply }) => {
      // An unknown id still gets a normal page, with a short notice in place of the post.
      const post = posts.find(({ id }) => id === params.id);
      const body = post ? show(post) : '<p>This conversation is no longer here.</p>';
      return sendPage(reply, 'Network', `${styles}${bar(false)}${body}`);
    }),
  };
};
