/*
 * Fills the meeting rooms with sample bookings from 90 days ago to 12 days ahead. `seedBookings`
 * first adds a few fixed bookings for today, tomorrow and the fifth day, then draws the rest by
 * key, so the same distance from today gives the same picks. All of them go through `add`, which
 * collects them in one list and drops double bookings.
 */
import type { BookingRequest } from '../../app/features/meeting-rooms/types';
import { rooms } from './buildings';
import { employees, employeeWith, type Employee } from './employees';
import { between, day, oneOf } from './values';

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

const SLOTS = [
  ['09:00', '10:30'],
  ['11:00', '12:00'],
  ['13:30', '15:00'],
  ['15:30', '16:30'],
];

/** From eight to four there are more half hours than fit on a page of bookings. */
const HALF_HOURS = Array.from({ length: 16 }, (_, at) =>
  [at, at + 1].map((half) =>
    day(0, 8)
      .add(half * 30, 'minute')
      .format('HH:mm'),
  ),
);

const guests = [
  { name: 'Sari Wulandari', email: 'sari@example.org', phoneNumber: '+628125550171' },
  { name: 'Thomas Berg', email: 'thomas.berg@example.org', phoneNumber: '' },
];

export function seedBookings() {
  const bookings: Booking[] = [];

  function add(
    distance: number,
    slot: string[],
    roomId: string,
    userId: string,
    name: string,
    more?: Partial<Booking>,
  ) {
    const date = day(distance).format('YYYY-MM-DD');
    const [fromTimePeriod, toTimePeriod] = slot.map((time) => `${date} ${time}:00`);
    // Room and start make the id, such as "toba-" followed by date and time as 14 digits. The end
    // is not part of it, so overlaps go unnoticed if the starts differ; the entries of `SLOTS` do
    // not overlap.
    const id = `${roomId}-${fromTimePeriod.replace(/\D/g, '')}`;
    // The first booking of a room and start wins, and later ones vanish silently.
    if (bookings.some((other) => other.id === id)) return;
    const by = employeeWith(userId)!;
    const detail = userId === 'ayu' ? `Please bring your notes for "${name}".` : '';
    bookings.push({ id, roomId, by, name, detail, fromTimePeriod, toTimePeriod, ...more });
  }

  const session = { sessionName: 'Career Coaching' };
  add(0, SLOTS[0], 'toba', 'ayu', 'Quarterly Roadmap Review');
  add(0, SLOTS[1], 'toba', 'dimas', 'Weekly Stand-up');
  add(0, SLOTS[2], 'toba', 'siti', 'Career Coaching', session);
  add(1, SLOTS[2], 'poso', 'ayu', 'Career Coaching', session);
  add(1, SLOTS[0], 'melati', 'ayu', 'Antenna Vendor Demo', {
    meetingParticipant: guests.map((guest, at) => ({
      meetingReservationId: `guest-${at}`,
      ...guest,
    })),
  });
  // On this day Ayu can book nothing more.
  for (const slot of SLOTS.slice(1)) add(5, slot, 'komodo', 'ayu', 'Planning Days');
  for (const slot of HALF_HOURS) add(0, slot, 'sentani', 'nadia', 'Graduate Interview');
  for (let distance = -90; distance < 13; distance += 1) {
    const isWorkday = day(distance).day() % 6 !== 0;
    // Leaves out weekends, where `day()` is 0 or 6, and the days of the fixed bookings, which stay
    // as written above.
    if (!isWorkday || [0, 1, 5].includes(distance)) continue;
    for (const { id } of employees) {
      // Ayu tries to book on each remaining workday, the others on about one in three.
      if (id !== 'ayu' && between(0, 2, id + distance) > 0) continue;
      const key = `${id} ${distance}`;
      add(distance, oneOf(SLOTS, key), oneOf(rooms, key).id, id, oneOf(MEETINGS, key));
    }
  }
  return bookings;
}
