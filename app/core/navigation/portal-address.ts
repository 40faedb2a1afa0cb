import { EnvConfig } from '../settings';

/** Undefined for what has none: `origin` is "null" for them all, as if they were one. */
function originOf(address: string) {
  const origin = URL.canParse(address) ? new URL(address).origin : 'null';
  return origin === 'null' ? undefined : origin;
}

/** Decides who may be handed the user's tokens. */
export function isPortalAddress(address: string) {
  const origin = originOf(address);
  return (
    origin !== undefined &&
    [EnvConfig.WEB_BASE_URL, ...EnvConfig.PORTAL_ORIGINS].map(originOf).includes(origin)
  );
}
