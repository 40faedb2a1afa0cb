import { EnvConfig } from '@/core/settings';
import { provider } from '@/features/sign-in/public';

/** Compares the parsed host: a text search would also match a longer host name of somebody else. */
function isWithin(address: string, site: string) {
  if (!URL.canParse(address)) return false;
  const { origin, pathname } = new URL(address);
  const { origin: ownOrigin, pathname: ownPath } = new URL(site);
  const folder = ownPath.replace(/\/*$/, '/');
  return origin === ownOrigin && `${pathname}/`.startsWith(folder);
}

const site = EnvConfig.SOCIAL_NETWORK_URL.replace(/\/+$/, '');

/** "main" are the feed and the inbox, where the app's own tab bar leads from one place to the other. */
export function placeOf(address: string) {
  if (isWithin(address, provider)) return 'signIn';
  if (!isWithin(address, site)) return 'outside';
  const isMain = address === `${site}/main/feed` || isWithin(address, `${site}/main/inbox`);
  return isMain ? 'main' : 'further';
}

export const isOutside = (address: string) => placeOf(address) === 'outside';
