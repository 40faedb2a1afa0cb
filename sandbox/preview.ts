import type { PanelActions, tellPanel } from '../app/platform/preview';
import type { PanelEntries } from './backend';

type Name = keyof PanelActions;
type Report = Parameters<typeof tellPanel>;

const find = <Kind extends HTMLElement>(selector: string) =>
  document.querySelector<Kind>(selector)!;
const all = <Kind extends HTMLElement>(selector: string) =>
  document.querySelectorAll<Kind>(selector);
const nameOf = ({ dataset }: HTMLElement) => dataset.panel as Name;

// The user in the address is also signed in at the company's provider, since some sites ask there.
const signedIn = new URLSearchParams(location.search).get('as');
if (signedIn) document.cookie = `identity=${signedIn}; path=/`;

const app = find<HTMLIFrameElement>('#app');
const start = () => (app.src = `/app${location.search}`);
start();

const tell = <Told extends Name>(panel: Told, value: PanelActions[Told]) =>
  app.contentWindow?.postMessage({ panel, value }, location.origin);
const hear = (listener: (...report: Report) => void) =>
  addEventListener('message', ({ source, data }) => {
    if (source === app.contentWindow && data.app) listener(data.app, data.did, data.details);
  });

/** A value is JSON or plain text, and nothing when empty. */
function read(text: string) {
  try {
    return JSON.parse(text);
  } catch {
    return text || undefined;
  }
}
const write = (value: unknown = '') => (typeof value === 'string' ? value : JSON.stringify(value));

const closed = find<HTMLButtonElement>('#closed');
closed.onclick = () => {
  closed.hidden = true;
  start();
};
hear((ability, did) => {
  if (ability !== 'app' || did !== 'closed') return;
  closed.hidden = false;
  app.src = 'about:blank';
  closed.focus();
});

// The app keeps the panel's settings as long as the tab is open.
const told: Partial<PanelActions> = JSON.parse(sessionStorage.getItem('panel') ?? '{}');
for (const box of all<HTMLInputElement>('input[data-panel]')) {
  box.checked = told[nameOf(box)] !== false;
  box.onchange = () => tell(nameOf(box), box.checked);
}
for (const list of all<HTMLSelectElement>('select[data-panel]')) {
  list.value = write(told[nameOf(list)]);
  list.onchange = () => tell(nameOf(list), read(list.value));
}
for (const button of all<HTMLButtonElement>('button[data-panel]')) {
  button.onclick = () => tell(nameOf(button), read(button.value));
}
for (const form of all<HTMLFormElement>('form')) {
  const panel = nameOf(form);
  const note = form.appendChild(document.createElement('output'));
  form.onsubmit = (event) => {
    event.preventDefault();
    note.textContent = '';
    const value = String(new FormData(form).get('value'));
    // Links may be written without the address of this page, codes are texts even if they look like JSON.
    if (panel === 'link') tell(panel, new URL(value, location.origin).href);
    else tell(panel, panel === 'code' ? value : read(value));
  };
  hear((ability, did, details) => {
    if (ability !== 'panel' || details !== panel) return;
    note.className = did;
    note.textContent = did === 'heard' ? 'The app has received it.' : form.dataset.missed!;
  });
}

async function offerChoices() {
  const entries: PanelEntries = await (await fetch('/_sandbox/panel')).json();
  for (const [panel, choices] of Object.entries(entries)) {
    const list = find(`select[data-panel=${panel}], [data-panel=${panel}] :is(select, datalist)`);
    list.append(...choices.map(({ name, value }) => new Option(name, write(value))));
    if (list instanceof HTMLSelectElement && nameOf(list)) list.value = write(told[nameOf(list)]);
  }
}
void offerChoices();

// A question shows when the app asks, until one of its buttons is pressed or the app ends it.
for (const question of all('[data-question]')) {
  hear((ability, _, details) => {
    if (ability !== question.dataset.question) return;
    const { reason, body } = (details ?? {}) as Record<string, string | undefined>;
    question.querySelector('p')!.textContent = reason ?? body ?? '';
    question.hidden = !details;
  });
  question.addEventListener('click', ({ target }) => {
    if (target instanceof HTMLButtonElement) question.hidden = true;
  });
}

// Open sections stay open after a reload.
for (const part of all<HTMLDetailsElement>('details')) {
  part.open = !!sessionStorage.getItem(part.id);
  part.ontoggle = () => sessionStorage.setItem(part.id, part.open ? 'open' : '');
}

// The panel stands in for the phone's settings when the app opens them.
hear((ability) => {
  if (ability === 'phoneSettings') find<HTMLDetailsElement>('#phone-has').open = true;
});

const reports = find('ol');
find('#clear').onclick = () => reports.replaceChildren();

/** "crashLog" reads "Crash log". */
const words = (name: string) =>
  name[0].toUpperCase() + name.slice(1).replace(/[A-Z]/g, (letter) => ` ${letter.toLowerCase()}`);

const describe = (details: unknown, name?: string): string =>
  details && typeof details === 'object'
    ? Object.entries(details)
        .map(([inner, value]) => describe(value, inner))
        .filter(Boolean)
        .join(' · ')
    : `${name && details !== undefined ? `${name}: ` : ''}${details ?? ''}`;

const element = (tag: string, text: string) =>
  Object.assign(document.createElement(tag), { textContent: text });

hear((ability, did, details) => {
  if (ability === 'panel') return;
  const line = document.createElement('li');
  if (did === 'record' || did === 'capture') line.className = 'error';
  const title = element('b', `${words(ability)}: ${words(did).toLowerCase()}`);
  title.append(element('time', new Date().toLocaleTimeString('en-GB')));
  line.append(title, element('p', describe(details)));
  reports.prepend(line);
  while (reports.children.length > 300) reports.lastChild?.remove();
});
