import { openURL } from '@/core/navigation/open-address';

import type { PartnerApp } from './types';

/** Opens another app, or its page in the store. Android and iPhones use different addresses. */
export async function openPartnerApp({ uri, android, ios }: PartnerApp) {
  const ways = [
    ...(typeof uri === 'string' ? [uri] : [uri.android, uri.ios]),
    android && `market://details?id=${encodeURIComponent(android)}`,
    ios && `itms-apps://apps.apple.com/app/id${encodeURIComponent(ios)}`,
  ];
  for (const address of ways) {
    if (address && !(await openURL(address)).problem) return;
  }
}
