/*
 * Keeps the room bookings in one shared record and holds each new or changed booking to the same
 * rules. addBooking and changeBooking run check before they touch the record, and count on refuse
 * to end the call when a rule is broken. Periods are compared as plain text, so each must have the
 * layout that present() gives.
 */
import dayjs from 'dayjs';

import { now } from '../../app/core/clock';
import type { BookingRequest } from '../../app/features/meeting-rooms/types';
import { refuse } from '../backend';
import { rooms } from '../seeds/buildings';
import type { Employee } from '../seeds/employees';
import { seedBookings, type Booking } from '../seeds/room-bookings';
import { shared } from '../shared';

/**
 * Both limits are inclusive: a third booking on one day and a booking of exactly four hours pass.
 */
export const LIMITS: Record<string, number> = { MAX_BOOKING: 3, MAX_BOOKING_HOURS: 4 };

/**
 * A booking belongs to the day on which it starts: "2030-05-06 09:00:00" gives "2030-05-06".
 */
export const dayOf = ({ fromTimePeriod }: BookingRequest) => fromTimePeriod.slice(0, 10);
export const present = () => now().format('YYYY-MM-DD HH:mm:ss');

/**
 * The list sits inside an object because removeBooking replaces it. Read it through bookings()
 * each time, since an array fetched earlier may be out of date.
 */
const kept = shared(() => ({ bookings: seedBookings(), made: 0 }));

/** The bookings of all employees. */
export const bookings = () => kept().bookings;

export const bookingsOn = (date: string, { id }: Employee) =>
  bookings().filter((booking) => booking.by.id === id && dayOf(booking) === date);

/**
 * The strict comparisons let bookings touch: 09:00 to 10:00 and 10:00 to 11:00 in one room do not
 * overlap.
 */
const overlap = (a: BookingRequest, b: BookingRequest) =>
  a.roomId === b.roomId && a.fromTimePeriod < b.toTimePeriod && a.toTimePeriod > b.fromTimePeriod;

/** A booking that is being changed does not conflict with itself. */
export const isFree = (wanted: BookingRequest, own?: Booking) =>
  !bookings().some((other) => other !== own && overlap(other, wanted));

/** Refuses a new or changed booking that breaks a rule. */
function check(wanted: BookingRequest, by: Employee, own?: Booking) {
  const room = rooms.find(({ id }) => id === wanted.roomId);
  // The last argument keeps fractions. Without it four and a half hours would count as 4 and pass
  // the limit.
  const hours = dayjs(wanted.toTimePeriod).diff(wanted.fromTimePeriod, 'hour', true);
  // Without an own booking this is true, so a new booking must not start in the past. A changed
  // one that keeps its start may already have begun.
  const isMoved = wanted.fromTimePeriod !== own?.fromTimePeriod;
  const others = bookingsOn(dayOf(wanted), by).filter((other) => other !== own);
  if (!room || (wanted.meetingParticipant?.length && !room.isForGuests)) refuse(400, 110000);
  if (isMoved && wanted.fromTimePeriod < present()) refuse(400, 110008);
  // Written as a negation so that NaN, from a time that cannot be read, is refused too.
  if (!(hours > 0 && hours <= LIMITS.MAX_BOOKING_HOURS)) refuse(400, 110011);
  if (!isFree(wanted, own)) refuse(400, 110005);
  // The wanted booking is not among the others, so three others make it the fourth.
  if (others.length >= LIMITS.MAX_BOOKING) refuse(400, 110014);
}

export function addBooking(wanted: BookingRequest, by: Employee, sessionName?: string) {
  check(wanted, by);
  // The counter only grows, so the id of a removed booking is not given out again.
  const id = `made-${(kept().made += 1)}`;
  // The id and the employee come last, so nothing in the request can replace them.
  const booking: Booking = { ...wanted, sessionName, id, by };
  bookings().push(booking);
  return booking;
}

/**
 * Changes the object in place, so it keeps its spot in the list, and fields that the request lacks
 * keep their old values.
 */
export function changeBooking(booking: Booking, wanted: BookingRequest) {
  check(wanted, booking.by, booking);
  Object.assign(booking, wanted);
}

/**
 * Compares objects, not ids: a copy of a booking removes nothing.
 */
export function removeBooking(booking: Booking) {
  kept().bookings = bookings().filter((other) => other !== booking);
}
