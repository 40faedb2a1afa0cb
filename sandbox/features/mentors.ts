/*
 * Lets mentors keep their profile, run their sessions and upload cover pictures. Profiles and
 * sessions live in the records shared with `mentoring.ts`, so a change made here shows there at
 * once. Nearly every route starts from `ownProfile` or `findOwn`, which tie the request to the
 * caller. A session may also hold a room booking, which is made and removed together with it.
 */
import type {
  MentorProfileBody,
  NewSession,
  SessionLimit,
} from '../../app/features/mentoring/types';
import { baseOf, envelope, refuse, withoutSignIn, type Backend, type Call } from '../backend';
import {
  findSession,
  listed,
  mentors,
  newId,
  removeSession,
  rowsOf,
  sessions,
  sessionsOf,
  show,
} from '../records/mentoring';
import { addBooking, removeBooking } from '../records/room-bookings';
import { employees } from '../seeds/employees';
import { categories } from '../seeds/mentoring';
import { sendPicture } from '../send-picture';
import { createUploads, type Form } from '../uploads';

/** The mentors' own side of `mentoring.ts`. */
export default (): Backend => ({ ...profile, ...ownSessions, ...covers() });

const profile: Backend = {
  'GET /cms/mentoring/asmentor': (call) => {
    const { by, ...known } = ownProfile(call);
    return envelope({ ...known, sessions: sessionsOf({ by }).length });
  },

  'POST /cms/mentoring/asmentor': ({ body, employee }: Call<MentorProfileBody>) => {
    // An employee has at most one profile. It starts as 'NEED_APPROVAL', and until that becomes
    // 'APPROVED' the route for new sessions answers 403.
    if (mentors().some(({ by }) => by.id === employee.id)) refuse(400);
    mentors().push({ by: employee, status: 'NEED_APPROVAL', ...read(body) });
    return envelope();
  },

  'PUT /cms/mentoring/asmentor': (call: Call<MentorProfileBody>) => {
    // `read` returns no status, so an approved mentor stays approved after an edit.
    Object.assign(ownProfile(call), read(call.body));
    return envelope();
  },

  'DELETE /cms/mentoring/asmentor/certificate/:id': (call) => {
    const known = ownProfile(call);
    // An id that matches no certificate changes nothing and still succeeds.
    known.certificates = known.certificates.filter(
      ({ idCertificate }) => idCertificate !== call.params.id,
    );
    return envelope();
  },
};

const ownSessions: Backend = {
  'GET /cms/mentoring/asmentor/session': (call) =>
    listed(rowsOf(sessionsOf(ownProfile(call)), call.query.status), call.query),

  'POST /cms/mentoring/asmentor/session': (call: Call<NewSession>) => {
    if (ownProfile(call).status !== 'APPROVED') refuse(403);
    return create(call);
  },

  'GET /cms/mentoring/asmentor/session/:id': (call) => show(findOwn(call), call),

  'PUT /cms/mentoring/asmentor/session/:id': (call: Call<SessionLimit>) => {
    const session = findOwn(call);
    const { attendees, noAttendees } = call.body;
    // The limit may equal the number enrolled but not fall below it: with 4 enrolled, 4 passes and
    // 3 is refused.
    if (attendees === 'LIMITED' && noAttendees < session.enrolled.length) refuse(400);
    Object.assign(session, { attendees, noAttendees });
    return envelope();
  },

  'DELETE /cms/mentoring/asmentor/session/:id': (call) => {
    const session = findOwn(call);
    // The booking is kept in records of its own, so removing the session alone would leave the
    // room taken.
    if (session.booking) removeBooking(session.booking);
    removeSession(session);
    return envelope();
  },
};

function covers(): Backend {
  // One store is made for each backend and shared by the three routes below, so a picture can be
  // fetched or removed under the id it got when kept.
  const uploads = createUploads({ types: ['image/'] });
  return {
    'POST /cms/mentoring/session/image': (call: Call<Form>) => {
      const { id: imageId } = uploads.keep(call.body);
      // This address leads to the GET route below, which first looks for a category with that id
      // and only then among the uploads.
      const imageUrl = `${baseOf(call)}/cms/mentoring/session/image/${imageId}`;
      return envelope({ imageId, imageUrl });
    },

    'GET /cms/mentoring/session/image/:id': withoutSignIn(({ params, reply }) =>
      categories.some(({ id }) => id === params.id)
        ? sendPicture(reply, `sample/sessions/${params.id}.png`)
        : uploads.send(params.id, reply),
    ),

    'DELETE /cms/mentoring/session/image/:id': ({ params }) => {
      uploads.remove(params.id);
      return envelope();
    },
  };
}

const ownProfile = ({ employee }: Call) =>
  mentors().find(({ by }) => by.id === employee.id) ?? refuse(400, 70004);

function findOwn(call: Call) {
  const session = findSession(call);
  // Another mentor's session is refused, so no route that uses this can show or change it.
  return session.by.id === call.employee.id ? session : refuse(400, 70007);
}

/**
 * Certificates that already have an id keep it, and new ones receive one, since the route that
 * deletes a certificate finds it by that id.
 */
const read = ({ short_biography, expertises, certificates }: MentorProfileBody) => ({
  shortBiography: short_biography,
  expertises,
  certificates: certificates.map((certificate) => ({
    ...certificate,
    idCertificate: certificate.idCertificate ?? newId(),
  })),
});

function create({ body, employee }: Call<NewSession>) {
  const { startDatetime: from, endDatetime: to, emailAttendee, meetingRoomId, ...wanted } = body;
  // Two sessions clash when each starts before the other ends. One from 10 to 11 leaves 11 to 12
  // free, as 11 > 11 is false. Only sessions the employee gives are compared, not those they
  // attend.
  const isBusy = sessions().some(
    (other) => other.by.id === employee.id && other.from < to && other.to > from,
  );
  if (isBusy) refuse(400, 70008);
  // Only the address from the body is lowered, so the addresses in `employees` must be in lower
  // case to match. Leaving it out is fine and gives a session without an invitee.
  const invitee = employees.find(({ email }) => email === emailAttendee?.toLowerCase());
  if (emailAttendee && !invitee) refuse(400, 70015);
  const { name } = wanted;
  const room = { roomId: meetingRoomId ?? '', name, detail: '' };
  // The room is booked after the checks above, or a refused session would leave a booking behind.
  const booking = meetingRoomId
    ? addBooking({ ...room, fromTimePeriod: from, toTimePeriod: to }, employee, name)
    : undefined;
  // The id, the mentor and the empty list come after the spread of the body, so a request cannot
  // set them.
  sessions().push({
    ...wanted,
    ...{ from, to, booking, invitee: invitee?.email },
    id: newId(),
    by: employee,
    enrolled: [],
  });
  return envelope();
}
