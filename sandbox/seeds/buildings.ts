/*
 * Describes the buildings in one list and derives the offices, floors and rooms from it. Floors
 * are flattened out of buildings and rooms out of floors, and each carries the ids and names of
 * what it belongs to, so no lookup is needed later. A room's details are drawn from its name, so
 * renaming a room also changes its id and may change its capacity, facilities and photos.
 */
import type { PanelActions } from '../../app/platform/preview';
import { between, oneOf } from './values';

interface Building {
  id: string;
  name: string;
  /** The names of the rooms on each floor. */
  floors: Record<number, string[]>;
  /** The signals by which a phone recognises the building. Smaller buildings have none. */
  signs?: Pick<PanelActions, 'position' | 'beacon'>;
}

/**
 * Shared by all beacons. The buildings differ in their major number: 100, 200 and 300.
 */
const uuid = 'f7826da6-4fa2-4e98-8024-bc5b71e0893e';

/** The company's buildings. Offices, floors and meeting rooms all come from here. */
export const buildings: Building[] = [
  {
    id: 'tower',
    name: 'Kivo Belora Tower',
    floors: {
      20: ['Rinjani', 'Bromo', 'Semeru', 'Merapi', 'Kerinci'],
      21: ['Toba', 'Sentani', 'Poso', 'Maninjau'],
      22: ['Komodo', 'Bunaken', 'Wakatobi', 'Derawan', 'Raja Ampat'],
      23: ['Borobudur', 'Prambanan', 'Mendut'],
      24: ['Cendrawasih', 'Maleo', 'Kasuari', 'Jalak Bali'],
      25: ['Anggrek', 'Melati', 'Cempaka', 'Kenanga'],
      26: ['Garuda', 'Nusantara'],
    },
    signs: {
      position: { latitude: -6.22466, longitude: 106.80938 },
      beacon: { uuid, major: 100, minor: 1 },
    },
  },
  {
    id: 'gatsu',
    name: 'Gatot Subroto Office',
    floors: { 3: ['Parang', 'Kawung', 'Truntum'], 4: ['Megamendung', 'Sekar Jagad'] },
  },
  {
    id: 'simatupang',
    name: 'TB Simatupang Office',
    floors: { 8: ['Angklung', 'Sasando', 'Gamelan'], 9: ['Kolintang', 'Tifa'] },
  },
  {
    id: 'bandung',
    name: 'Bandung Office',
    floors: { 2: ['Dago', 'Braga'] },
    signs: {
      position: { latitude: -6.90389, longitude: 107.61861 },
      beacon: { uuid, major: 200, minor: 1 },
    },
  },
  {
    id: 'surabaya',
    name: 'Surabaya Office',
    floors: { 1: [], 2: [] },
    signs: {
      position: { latitude: -7.26556, longitude: 112.74278 },
      beacon: { uuid, major: 300, minor: 1 },
    },
  },
];

/**
 * Lists all buildings, also those without signs, which offices leaves out.
 */
export const buildingNames = buildings.map(({ id, name }) => ({ id, name }));

/** The buildings that a phone recognises. */
export const offices = buildings.flatMap(({ id, name, signs }) =>
  signs ? [{ id, name, ...signs }] : [],
);

/**
 * Object keys are text, so floor 20 of the tower has the name "20", the number 20 and the id
 * "tower-20". A floor without rooms, as in Surabaya, is still listed here but adds nothing to
 * rooms.
 */
export const floors = buildings.flatMap(({ id: buildingId, name: buildingName, floors }) =>
  Object.entries(floors).map(([number, names]) => ({
    id: `${buildingId}-${number}`,
    floorName: number,
    floorNumber: Number(number),
    buildingId,
    buildingName,
    names,
  })),
);

/**
 * Ids of floors as built above. A mistyped one raises no error; its rooms would merely not be open
 * to guests.
 */
const FOR_GUESTS = ['tower-21', 'tower-25'];
const FACILITIES = ['Smart TV', 'Video Conference', 'Whiteboard', 'Wi-Fi', 'Flip Chart', 'Phone'];
const PHOTOS = ['board', 'focus', 'garden', 'huddle', 'lounge', 'training', 'video', 'workshop'];

/**
 * Ids come from the name alone, so a name may occur only once across all buildings: "Raja Ampat"
 * becomes "raja-ampat". Only the first space is replaced, so a name of three words would keep one.
 * A facility is kept when its draw from 0 to 2 is not 0, about two times in three. Photos are a
 * run of neighbours: a start of 4 and a count of 3 give lounge, training and video, and a count of
 * 0 gives none. At least four photos follow any start, so the count is always met.
 */
export const rooms = floors.flatMap(({ id: floorId, floorName, buildingId, buildingName, names }) =>
  names.map((name) => ({
    id: name.toLowerCase().replace(' ', '-'),
    name,
    floorId,
    floorName,
    buildingId,
    buildingName,
    isForGuests: FOR_GUESTS.includes(floorId),
    capacity: oneOf([4, 6, 8, 10, 12, 16, 24], name),
    facilities: FACILITIES.filter((facility) => between(0, 2, name + facility) > 0),
    photos: PHOTOS.slice(between(0, 4, name)).slice(0, between(0, 4, `inside ${name}`)),
  })),
);
