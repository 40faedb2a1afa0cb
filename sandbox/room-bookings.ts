/*
 * Holds the list of bookings and a counter in a closure, reachable only through the methods
 * returned at the end. Both add and change call check first, and a Refusal thrown there leaves
 * list and counter untouched. Dates are compared as text, which works because year, month, day and
 * time stand in that order with leading zeros.
 */
import dayjs from 'dayjs';

import { now } from '../app/core/clock';
import type { BookingRequest } from '../app/features/meeting-rooms/types';
import { Refusal } from './backend';
import type { Employee } from './employees';
import { rooms, seedBookings, type Booking } from './meeting-rooms';
import { shared } from './shared';

/**
 * MAX_BOOKING counts the bookings of one employee on one day, in whatever rooms. MAX_BOOKING_HOURS
 * limits the length of a single booking.
 */
export const LIMITS: Record<string, number> = { MAX_BOOKING: 3, MAX_BOOKING_HOURS: 4 };

export const dayOf = ({ fromTimePeriod }: BookingRequest) => fromTimePeriod.slice(0, 10);
/**
 * Has the layout of the booking periods, so that check can compare the two with a plain "<".
 */
export const present = () => now().format('YYYY-MM-DD HH:mm:ss');

/**
 * Two bookings clash when each starts before the other ends. 09:00 to 11:00 clashes with 10:00 to
 * 12:00, but not with 11:00 to 12:00.
 */
const overlap = (a: BookingRequest, b: BookingRequest) =>
  a.roomId === b.roomId && a.fromTimePeriod < b.toTimePeriod && a.toTimePeriod > b.fromTimePeriod;

/** All bookings of the meeting rooms, whoever makes them, and the rules for them. */
export const roomBookings = shared(() => {
  // remove assigns a new array here, so the methods read this variable anew at each call.
  let bookings = seedBookings();
  let made = 0;

  const onDay = (date: string, { id }: Employee) =>
    bookings.filter((booking) => booking.by.id === id && dayOf(booking) === date);
  // Pass own when a booking is being changed, or its old period would block a small shift such as
  // 09:00 to 09:30.
  const isFree = (wanted: BookingRequest, own?: Booking) =>
    !bookings.some((other) => other !== own && overlap(other, wanted));

  /** What the rules say to a new or changed booking. */
  function check(wanted: BookingRequest, by: Employee, own?: Booking) {
    const room = rooms.find(({ id }) => id === wanted.roomId);
    // Fractions count: 09:00 to 10:30 is 1.5 hours. An end before the start gives a negative
    // number, which the check of the length refuses.
    const hours = dayjs(wanted.toTimePeriod).diff(wanted.fromTimePeriod, 'hour', true);
    const isMoved = wanted.fromTimePeriod !== own?.fromTimePeriod;
    // Leaves out the booking being changed, so that an employee with three bookings on a day can
    // still change one of them.
    const others = onDay(dayOf(wanted), by).filter((other) => other !== own);
    // An unknown room and guests in a room not meant for them give the same code. An empty list of
    // participants counts as no guests.
    if (!room || (wanted.meetingParticipant?.length && !room.isForGuests))
      throw new Refusal(400, 110000);
    if (isMoved && wanted.fromTimePeriod < present()) throw new Refusal(400, 110008);
    if (!(hours > 0 && hours <= LIMITS.MAX_BOOKING_HOURS)) throw new Refusal(400, 110011);
    if (!isFree(wanted, own)) throw new Refusal(400, 110005);
    if (others.length >= LIMITS.MAX_BOOKING) throw new Refusal(400, 110014);
  }

  return {
    // Hands out the list itself, not a copy, so a caller that changes the array changes the
    // record.
    all: () => bookings,
    onDay,
    isFree,
    add(wanted: BookingRequest, by: Employee, more?: Pick<Booking, 'sessionName'>) {
      check(wanted, by);
      // Counted only after check has passed, so a refused request uses up no number.
      made += 1;
      const booking: Booking = { ...wanted, ...more, id: `made-${made}`, by };
      bookings.push(booking);
      return booking;
    },
    change(booking: Booking, wanted: BookingRequest) {
      check(wanted, booking.by, booking);
      // Keeps the same object, which matters because remove and isFree recognise a booking by
      // identity.
      Object.assign(booking, wanted);
    },
    remove(booking: Booking) {
      bookings = bookings.filter((other) => other !== booking);
    },
  };
});
