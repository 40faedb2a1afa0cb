import { EnvConfig } from '../settings';

/** Undefined if there is none: `origin` is then "null", the same text for all such addresses. */
function originOf(address: string) {
  const origin = URL.canParse(address) ? new URL(address).origin : 'null';
  return origin === 'null' ? undefined : origin;
}

/** Whether an address may receive the user's tokens. */
export function isPortalAddress(address: string) {
  const origin = originOf(address);
  return (
    origin !== undefined &&
    [EnvConfig.WEB_BASE_URL, ...EnvConfig.PORTAL_ORIGINS].map(originOf).includes(origin)
  );
}
