import { Platform } from 'react-native';

import { links } from '@/platform/links';
import type { Outcome } from '@/platform/outcome';

import { EnvConfig } from '../settings';

const known = [
  'http',
  'https',
  'tel',
  'mailto',
  // These are stores, chats and maps.
  'market',
  'itms-apps',
  'whatsapp',
  'geo',
  'maps',
  'comgooglemaps',
];

const hasKnownScheme = (address: string) => {
  const scheme = /^([a-z][a-z\d+.-]*):/i.exec(address)?.[1].toLowerCase();
  return scheme !== undefined && [...known, ...EnvConfig.PARTNER_SCHEMES].includes(scheme);
};

/** Opens an address outside the app. Users and servers write them, so that only known schemes are allowed. */
export async function openURL(address: string): Promise<Outcome> {
  if (!hasKnownScheme(address)) return { problem: 'refused' };
  // An older iPhone opens no address with a blank in it.
  return links.open(address.trim().replace(/\s/g, /^tel:/i.test(address) ? '' : '%20'));
}

/** Opens an app. Browsers, and phones without that app, open the web page in its place. */
async function openAppOrPage(app: string, page: string) {
  if (Platform.OS === 'web' || (await openURL(app)).problem) await openURL(page);
}

/** Turns "0812 345" into "62812345", the form that chats need. */
const internationalNumber = (phone: string) =>
  encodeURIComponent(
    phone
      .replace(/[\s()-]/g, '')
      .replace(/^0/, '62')
      .replace(/^\+/, ''),
  );

const chatPage = (phone: string, message?: string) =>
  `https://wa.me/${internationalNumber(phone)}${
    message ? `?text=${encodeURIComponent(message)}` : ''
  }`;

export const openWhatsApp = (phone: string, message?: string) => openURL(chatPage(phone, message));

/** Opens the chat app without a web page in between. */
export const openWhatsAppDirectly = (phone: string, message?: string) =>
  openAppOrPage(
    `whatsapp://send?phone=${internationalNumber(phone)}${
      message ? `&text=${encodeURIComponent(message)}` : ''
    }`,
    chatPage(phone, message),
  );

interface Place {
  name: string;
  /** Both are decimal degrees. */
  latitude?: string | number;
  longitude?: string | number;
}

/** Shows a place in the phone's own map; a browser opens a map site. */
export function openMap({ name, latitude = '', longitude = '' }: Place) {
  const [label, north, east] = [name, latitude, longitude].map(encodeURIComponent);
  return openAppOrPage(
    Platform.OS === 'ios'
      ? `maps://0,0?q=${label}@${north},${east}`
      : `geo:0,0?q=${north},${east}(${label})`,
    `https://www.openstreetmap.org/?mlat=${north}&mlon=${east}#map=17/${north}/${east}`,
  );
}
