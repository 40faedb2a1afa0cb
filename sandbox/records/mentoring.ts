/*
 * Keeps mentors and their sessions in shared state and shapes them into replies. rowsOf turns a
 * choice of sessions into short rows, and show builds the full view on top of the same row, adding
 * what depends on the employee who asks. The sessions are seeded with the room bookings, and a
 * session's booking leads roomOf to its room.
 */
import dayjs from 'dayjs';

import { envelope, paged, refuse, type Call } from '../backend';
import { rooms } from '../seeds/buildings';
import {
  categories,
  seedMentors,
  seedSessions,
  type Mentor,
  type Session,
} from '../seeds/mentoring';
import { shared } from '../shared';
import { bookings, present } from './room-bookings';

const kept = shared(() => ({
  mentors: seedMentors(),
  sessions: seedSessions(bookings()),
  made: 0,
}));

export const mentors = () => kept().mentors;
/**
 * removeSession puts a new array in place, so call this each time instead of holding on to an
 * earlier result.
 */
export const sessions = () => kept().sessions;
export const newId = () => `made-${(kept().made += 1)}`;

/**
 * Needs only the person behind `by`, so show can pass a session instead of a mentor.
 */
export const sessionsOf = ({ by }: Pick<Mentor, 'by'>) =>
  sessions().filter((session) => session.by.id === by.id);

export const findSession = ({ params }: Call) =>
  sessions().find(({ id }) => id === params.id) ?? refuse(400, 70007);

export function removeSession(session: Session) {
  kept().sessions = sessions().filter((other) => other !== session);
}

/**
 * The id "a1" becomes "mentor-a1".
 */
export const mentorIdOf = ({ id }: { id: string }) => `mentor-${id}`;
export const categoryOf = ({ categoryId }: Session) =>
  categories.find(({ id }) => id === categoryId);

/** A page size of 0 means all. */
export const listed = <Row>(rows: Row[], query: Record<string, string>) =>
  query.pageSize === '0' ? envelope(rows) : paged(rows, query);

/** "FINISH", "FINISHED" and "UNACTIVE" all mean what is over. */
export function rowsOf(among: Session[], status: string) {
  const time = present();
  // Any status other than ACTIVE selects past sessions, and one that ends exactly now counts as
  // past.
  const found = among.filter(({ to }) => to > time === (status === 'ACTIVE'));
  // Sorting happens in place, but filter has made a new array, so the kept sessions stay in their
  // order.
  found.sort((a, b) => a.from.localeCompare(b.from));
  // Current and coming sessions start with the earliest, past ones with the latest.
  return (status === 'ACTIVE' ? found : found.reverse()).map(toRow);
}

const toRow = (session: Session) => ({
  id: session.id,
  name: session.name,
  image: session.image,
  userId: session.by.id,
  mentorName: session.by.name,
  categoryName: categoryOf(session)?.name,
  startDatetime: dayjs(session.from).format(),
  attendees: session.attendees,
  noAttendees: session.noAttendees,
  noEnrollment: session.enrolled.length,
});

/**
 * Without a booking, or with an unknown room, the result is undefined.
 */
function roomOf({ booking }: Session) {
  const room = rooms.find(({ id }) => id === booking?.roomId);
  return (
    room && { buildingName: room.buildingName, floorName: room.floorName, roomName: room.name }
  );
}

export function show(session: Session, { employee }: Call) {
  const { by, categoryId, description, keywords, sessionType, classType, location } = session;
  const isEnrolled = session.enrolled.some(({ id }) => id === employee.id);
  // A session may be held by somebody who is not among the mentors; the count of sessions is then
  // left undefined.
  const isMentor = mentors().some((mentor) => mentor.by.id === by.id);
  const mentorId = mentorIdOf(by);
  return envelope({
    ...toRow(session),
    ...{ categoryId, description, keywords, sessionType, classType, location, isEnrolled },
    endDatetime: dayjs(session.to).format(),
    // Only the mentor and enrolled employees may join.
    msTeamsLink: isEnrolled || by.id === employee.id ? session.msTeamsLink : '',
    locationAddress: session.locationAddress,
    meetingRoom: roomOf(session),
    mentorId,
    mentor: {
      id: mentorId,
      userId: by.id,
      name: by.name,
      sessions: isMentor ? sessionsOf(session).length : undefined,
    },
    isInvitee: session.invitee === employee.email,
  });
}
