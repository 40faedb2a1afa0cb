import { Platform } from 'react-native';

import { links } from '@/platform/links';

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
export const openURL = async (address: string) =>
  hasKnownScheme(address) ? links.open(address) : ({ problem: 'refused' } as const);

/** Turns "0812 345" into "62812345", the form that chats need. */
const internationalNumber = (phone: string) =>
  encodeURIComponent(
    phone
      .replace(/[\s()-]/g, '')
      .replace(/^0/, '62')
      .replace(/^\+/, ''),
  );

export const openWhatsApp = (phone: string, message?: string) =>
  openURL(
    `https://wa.me/${internationalNumber(phone)}${
      message ? `?text=${encodeURIComponent(message)}` : ''
    }`,
  );

/** Opens the chat app on phones, without a web page in between. */
export const openWhatsAppDirectly = (phone: string, message?: string) =>
  Platform.OS === 'web'
    ? openWhatsApp(phone, message)
    : openURL(
        `whatsapp://send?phone=${internationalNumber(phone)}${
          message ? `&text=${encodeURIComponent(message)}` : ''
        }`,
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
  return openURL(
    Platform.select({
      ios: `maps://0,0?q=${label}@${north},${east}`,
      android: `geo:0,0?q=${north},${east}(${label})`,
      default: `https://www.openstreetmap.org/?mlat=${north}&mlon=${east}#map=17/${north}/${east}`,
    }),
  );
}
