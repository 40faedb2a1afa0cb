import type { ConfigPlugin } from 'expo/config-plugins';

/**
 * The pages that `navigateToUniversalLinks` can open. For any other page, the app would open and do nothing.
 * iPhones read the list from the portal: see the README.
 */
const places = [
  'challenge',
  'news-article',
  'page',
  'quiz',
  'auction',
  'e-market',
  'meeting-room-booking',
  'mentoring',
];

/** A page may stand below its language, as in "/en/quiz/join": a dot is any one letter. */
const patterns = places
  .flatMap((place) => [`/${place}`, `/../${place}`])
  .flatMap((path) => [path, `${path}/.*`])
  .concat('/.*benova.*');

/** Lets the phone open the portal's links in the app, once the portal agrees. */
const withPortalLinks: ConfigPlugin<string> = (config, portal) => {
  const { hostname, pathname } = new URL(portal);
  const above = pathname.replace(/\/$/, '');
  return {
    ...config,
    ios: { ...config.ios, associatedDomains: [`applinks:${hostname}`] },
    android: {
      ...config.android,
      intentFilters: [
        {
          action: 'VIEW',
          autoVerify: true,
          category: ['BROWSABLE', 'DEFAULT'],
          data: [
            { scheme: 'https', host: hostname },
            ...patterns.map((pattern) => ({ pathPattern: above + pattern })),
          ],
        },
      ],
    },
  };
};

export default withPortalLinks;
