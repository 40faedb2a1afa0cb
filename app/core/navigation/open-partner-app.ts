import { Platform } from 'react-native';

import { openURL } from './open-address';

type PerPhone = Partial<Record<'android' | 'ios', string>>;

/** Another app, and its ids in the stores. */
export interface PartnerApp extends PerPhone {
  uri: string | PerPhone;
}

/** The page of an app in the phone's store, by its id there. */
const stores = {
  android: (id: string) => `market://details?id=${encodeURIComponent(id)}`,
  ios: (id: string) => `itms-apps://apps.apple.com/app/id${encodeURIComponent(id)}`,
};

/** Opens another app, or its page in the store. Android and iPhones have addresses of their own. */
export async function openPartnerApp({ uri, ...ids }: PartnerApp) {
  const phone = Platform.OS === 'ios' ? 'ios' : 'android';
  const id = ids[phone];
  const ways = [typeof uri === 'string' ? uri : uri[phone], id && stores[phone](id)];
  for (const address of ways) {
    if (address && !(await openURL(address)).problem) return;
  }
}
