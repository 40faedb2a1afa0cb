import { links } from '@/platform/links';

let link: Promise<string | undefined> | undefined;

/** Called whenever the app is drawn anew. Android can do that again and again while the app runs, each time for a link. */
export const noteStart = () => void (link = links.startedWith());

/** The link that has started the app, for the first who asks. The phone would report it again and again. */
export async function takeStartingLink() {
  const taken = link;
  link = undefined;
  return taken;
}
