/*
 * Answers the basic calls about the user: profile, birthday, photo, language and push token, plus
 * the app's settings. Only the birthday greeting keeps state; the push token and the language are
 * accepted and not stored. The panel entries offer ready values for notifications, links,
 * positions and beacons.
 */
import { envelope, type Backend, type PanelEntries } from '../backend';
import { offices } from '../seeds/buildings';
import { everybody } from '../seeds/staff';
import { sendPicture } from '../send-picture';
import { profileOf } from '../tokens';

/** Sign in as this employee to see the birthday greeting. */
const HAS_BIRTHDAY = 'wulan';

export default (): Backend => {
  // Ids of those whose birthday was already reported, kept as long as this backend.
  const greeted = new Set<string>();
  return {
    'GET /user/myInfo': ({ employee }) => envelope(profileOf(employee)),
    'GET /user/myBirthday': ({ employee: { id } }) => {
      // Read before the id is added: the first call on a birthday gives isNotify false, later ones
      // true. For everyone else both values stay false.
      const isNotify = greeted.has(id);
      const isToday = id === HAS_BIRTHDAY;
      if (isToday) greeted.add(id);
      return envelope({ isToday, isNotify });
    },
    'GET /user/:id/photo': ({ params, reply }) => {
      // An unknown id and a person without a photo both end in the 404.
      const photo = everybody.find(({ id }) => id === params.id)?.photo;
      return photo
        ? sendPicture(reply, `sample/people/${photo}.png`)
        : reply.code(404).send('No photo');
    },
    'POST /user/firebasetoken': () => envelope(),
    'PUT /user/myLanguage': () => envelope(),
    /** The only list without an envelope. */
    'GET /appmgt/configs': () => [
      { configNameKey: 'rel-version', configValue: '1.0' },
      { configNameKey: 'support-mail', configValue: 'helpdesk@example.com' },
    ],
  };
};

export const panel = (): PanelEntries => ({
  push: [{ name: 'General', value: 'GENERAL' }],
  link: [
    { name: 'Meeting rooms', value: '/prod/portal/en/meeting-room-booking' },
    { name: 'An article', value: '/prod/portal/en/news-article/town-hall' },
    { name: 'A page of the portal', value: '/prod/portal/en/page/working-at-kivo' },
  ],
  position: [
    ...offices.map(({ name, position }) => ({ name, value: position })),
    { name: 'Elsewhere', value: { latitude: -6.59715, longitude: 106.79957 } },
  ],
  beacon: offices.map(({ name, beacon }) => ({ name, value: beacon })),
});
