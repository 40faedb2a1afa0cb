/*
 * Holds the offices as one nested table and flattens it twice when the module loads, first to
 * `floors` and then to `rooms`. `seedBookings` builds a new list with each call and refers to
 * rooms by their ids. Bookings written by hand go in first, then a loop fills the other workdays
 * around them; where two want the same room and start, the earlier one stays.
 */
import type { BookingRequest } from '../app/features/meeting-rooms/types';
import { employees, type Employee } from './employees';
import { between, day, oneOf } from './seeds';

/**
 * Counts in the tower only: Toba on 21 and Melati on 25 are for guests, while a floor 21 elsewhere
 * would not be.
 */
const FLOORS_FOR_GUESTS = [21, 25];

interface Building {
  id: string;
  name: string;
  /** The rooms of each floor. */
  floors: Record<number, string[]>;
}

/**
 * Surabaya has floors without rooms, so it appears in `floors` but adds nothing to `rooms`.
 */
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
  { id: 'bandung', name: 'Bandung Office', floors: { 2: ['Dago', 'Braga'] } },
  { id: 'surabaya', name: 'Surabaya Office', floors: { 1: [], 2: [] } },
];

/**
 * `Object.entries` gives the keys as text, hence both forms: floor 21 of the tower becomes
 * `tower-21`, with the name "21" and the number 21.
 */
export const floors = buildings.flatMap((building) =>
  Object.entries(building.floors).map(([number, names]) => ({
    id: `${building.id}-${number}`,
    floorName: number,
    floorNumber: Number(number),
    buildingId: building.id,
    names,
  })),
);

const FACILITIES = ['Smart TV', 'Video Conference', 'Whiteboard', 'Wi-Fi', 'Flip Chart', 'Phone'];
const PHOTOS = ['board', 'focus', 'garden', 'huddle', 'lounge', 'training', 'video', 'workshop'];

/**
 * "Raja Ampat" becomes `raja-ampat`; only the first space is replaced. The id says nothing of the
 * building, so a room name may occur only once in all of them.
 */
export const rooms = floors.flatMap(({ id: floorId, floorName, floorNumber, buildingId, names }) =>
  names.map((name) => ({
    id: name.toLowerCase().replace(' ', '-'),
    name,
    floorId,
    floorName,
    buildingId,
    isForGuests: buildingId === 'tower' && FLOORS_FOR_GUESTS.includes(floorNumber),
    capacity: oneOf([4, 6, 8, 10, 12, 16, 24], name),
    facilities: FACILITIES.filter((facility) => between(0, 2, name + facility) > 0),
    photos: PHOTOS.slice(between(0, 4, name)).slice(0, between(0, 4, `inside ${name}`)),
  })),
);

/**
 * A `sessionName` marks the booking as made for a coaching session; `seedSessions` in the
 * mentoring seeds looks for it.
 */
export interface Booking extends BookingRequest {
  id: string;
  by: Employee;
  sessionName?: string;
}

const MEETINGS = [
  'Weekly Stand-up',
  'Sprint Review',
  'Rapat Anggaran',
  'Site Survey Planning',
  'Customer Experience Workshop',
  'Koordinasi Vendor',
  'Network Capacity Review',
  'One-on-One',
  'Persiapan Town Hall',
  'Data Migration Kick-off',
];

export function seedBookings() {
  const bookings: Booking[] = [];
  const person = (id: string) => employees.find((employee) => employee.id === id) ?? employees[0];

  function add(
    distance: number,
    [from, to]: string[],
    roomId: string,
    by: Employee,
    name: string,
    more?: Partial<Booking>,
  ) {
    const date = day(distance).format('YYYY-MM-DD');
    const [fromTimePeriod, toTimePeriod] = [from, to].map((time) => `${date} ${time}:00`);
    // Comparing the starts is enough: the slots below do not overlap each other, and the half
    // hours in `sentani` lie on day 0, which the last loop leaves out.
    const isTaken = bookings.some(
      (other) => other.roomId === roomId && other.fromTimePeriod === fromTimePeriod,
    );
    if (isTaken) return;
    // Room and start, digits only, as in `toba-` and fourteen digits. The check above keeps this
    // unique.
    const id = `${roomId}-${fromTimePeriod.replace(/\D/g, '')}`;
    const detail = by.id === 'ayu' ? `Please bring your notes for "${name}".` : '';
    // `more` comes last, so it can also replace a field set before it.
    bookings.push({ id, roomId, by, name, detail, fromTimePeriod, toTimePeriod, ...more });
  }

  const slots = [
    ['09:00', '10:30'],
    ['11:00', '12:00'],
    ['13:30', '15:00'],
    ['15:30', '16:30'],
  ];
  const session = { sessionName: 'Career Coaching' };
  add(0, slots[0], 'toba', person('ayu'), 'Quarterly Roadmap Review');
  add(0, slots[1], 'toba', person('dimas'), 'Weekly Stand-up');
  add(0, slots[2], 'toba', person('siti'), 'Career Coaching', session);
  add(1, slots[2], 'poso', person('ayu'), 'Career Coaching', session);
  add(1, slots[0], 'melati', person('ayu'), 'Antenna Vendor Demo', {
    meetingParticipant: [
      ['Sari Wulandari', 'sari@example.org', '+628125550171'],
      ['Thomas Berg', 'thomas.berg@example.org', ''],
    ].map(([name, email, phoneNumber], at) => ({
      meetingReservationId: `guest-${at}`,
      name,
      email,
      phoneNumber,
    })),
  });
  // A day on which she can book nothing more, and one with more bookings than fit on a page.
  for (const slot of slots.slice(1)) add(5, slot, 'komodo', person('ayu'), 'Planning Days');
  // Counts half hours from midnight: 16 gives 08:00 to 08:30, and 31 gives 15:30 to 16:00, so
  // sixteen interviews in a row.
  for (let half = 16; half < 32; half += 1) {
    const times = [half, half + 1].map((at) => `${Math.floor(at / 2)}:${at % 2 ? '30' : '00'}`);
    const slot = times.map((time) => time.padStart(5, '0'));
    add(0, slot, 'sentani', person('nadia'), 'Graduate Interview');
  }
  for (let distance = -90; distance < 13; distance += 1) {
    // Sunday is 0 and Saturday is 6, and both leave no remainder when divided by 6.
    const isWorkday = day(distance).day() % 6 !== 0;
    const busy = employees.filter(({ id }) => id === 'ayu' || between(0, 2, id + distance) === 0);
    // Days 0, 1 and 5 keep just the bookings written by hand above.
    if (!isWorkday || [0, 1, 5].includes(distance)) continue;
    for (const by of busy) {
      const key = `${by.id} ${distance}`;
      // One key for slot, room and title. If two people draw the same room and slot, `add`
      // silently drops the one later in `employees`.
      add(distance, oneOf(slots, key), oneOf(rooms, key).id, by, oneOf(MEETINGS, key));
    }
  }
  return bookings;
}
