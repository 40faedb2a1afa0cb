import { readFile } from 'node:fs/promises';

import dayjs from 'dayjs';

import type {
  MentorProfileBody,
  NewSession,
  SessionLimit,
} from '../../app/features/mentoring/types';
import { envelope, Refusal, withoutSignIn, type Backend, type Call } from '../backend';
import { employees } from '../employees';
import { buildings, rooms } from '../meeting-rooms';
import {
  categories,
  seedMentors,
  seedSessions,
  SPOTLIGHT,
  withIds,
  type Mentor,
  type Session,
} from '../mentoring';
import { present, roomBookings } from '../room-bookings';
import { paged } from '../seeds';
import { createUploads, type Form } from '../uploads';

const mentorIdOf = ({ id }: { id: string }) => `mentor-${id}`;
const categoryOf = ({ categoryId }: Session) => categories.find(({ id }) => id === categoryId);

/** A page size of 0 means all. */
const listed = <Row>(rows: Row[], query: Record<string, string>) =>
  query.pageSize === '0' ? envelope(rows) : paged(rows, query);

const holds = (filter = '', ...texts: (string | undefined)[]) =>
  texts.join('\n').toLowerCase().includes(filter.trim().toLowerCase());

/** "FINISH", "FINISHED" and "UNACTIVE" all mean what is over. */
const withStatus = (sessions: Session[], status: string) => {
  const time = present();
  const found = sessions.filter(({ to }) => to > time === (status === 'ACTIVE'));
  found.sort((a, b) => a.from.localeCompare(b.from));
  return status === 'ACTIVE' ? found : found.reverse();
};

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

function roomOf({ booking }: Session) {
  const room = rooms.find(({ id }) => id === booking?.roomId);
  const building = buildings.find(({ id }) => id === room?.buildingId);
  return room && { buildingName: building?.name, floorName: room.floorName, roomName: room.name };
}

export default (): Backend => {
  const bookings = roomBookings();
  const covers = createUploads({ types: ['image/'] });
  let mentors = seedMentors();
  let sessions = seedSessions(bookings.all());
  let made = 0;
  const newId = () => `made-${(made += 1)}`;

  const sessionsOf = ({ by }: Mentor) => sessions.filter((session) => session.by.id === by.id);
  const approved = () => mentors.filter(({ status }) => status === 'APPROVED');

  const summary = ({ by, expertises }: Mentor) => ({
    id: mentorIdOf(by),
    userId: by.id,
    name: by.name,
    expertises,
  });

  function ownProfile({ employee }: Call) {
    const mentor = mentors.find(({ by }) => by.id === employee.id);
    if (!mentor) throw new Refusal(400, 70004);
    return mentor;
  }

  function find({ params }: Call) {
    const session = sessions.find(({ id }) => id === params.id);
    if (!session) throw new Refusal(400, 70007);
    return session;
  }

  function findOwn(call: Call) {
    const session = find(call);
    if (session.by.id !== call.employee.id) throw new Refusal(400, 70007);
    return session;
  }

  function show(session: Session, { employee }: Call) {
    const { by, categoryId, description, keywords, sessionType, classType, location } = session;
    const isEnrolled = session.enrolled.some(({ id }) => id === employee.id);
    const mentor = mentors.find((each) => each.by.id === by.id);
    return envelope({
      ...toRow(session),
      ...{ categoryId, description, keywords, sessionType, classType, location, isEnrolled },
      endDatetime: dayjs(session.to).format(),
      // Nobody else may join.
      msTeamsLink: isEnrolled || by.id === employee.id ? session.msTeamsLink : '',
      locationAddress: session.locationAddress,
      meetingRoom: roomOf(session),
      mentorId: mentorIdOf(by),
      mentor: {
        id: mentorIdOf(by),
        userId: by.id,
        name: by.name,
        sessions: mentor && sessionsOf(mentor).length,
      },
      isInvitee: session.invitee === employee.email,
    });
  }

  /** What both enrolling and leaving ask first. */
  function findToAttend(call: Call) {
    const session = find(call);
    if (session.by.id === call.employee.id) throw new Refusal(400, 70008);
    if (session.from < present()) throw new Refusal(400, 70011);
    return session;
  }

  function create({ body, employee }: Call<NewSession>) {
    const { startDatetime: from, endDatetime: to, emailAttendee, meetingRoomId, ...wanted } = body;
    const isBusy = sessions.some(
      (other) => other.by.id === employee.id && other.from < to && other.to > from,
    );
    if (isBusy) throw new Refusal(400, 70008);
    const invitee = employees.find(({ email }) => email === emailAttendee?.toLowerCase());
    if (emailAttendee && !invitee) throw new Refusal(400, 70015);
    const { name } = wanted;
    const times = { fromTimePeriod: from, toTimePeriod: to };
    const booking = meetingRoomId
      ? bookings.add({ roomId: meetingRoomId, name, detail: '', ...times }, employee, {
          sessionName: name,
        })
      : undefined;
    sessions.push({
      ...wanted,
      ...{ from, to, booking, invitee: invitee?.email },
      id: newId(),
      by: employee,
      enrolled: [],
    });
    return envelope();
  }

  return {
    'GET /cms/mentor/spotlight': () =>
      envelope(
        SPOTLIGHT.flatMap((id) => mentors.filter(({ by }) => by.id === id)).map((mentor) => ({
          ...summary(mentor),
          sessions: sessionsOf(mentor).length,
        })),
      ),

    'GET /cms/mentoring/category': ({ query }) =>
      listed(
        categories.map(({ id, name }) => ({ id, name })),
        query,
      ),

    'GET /cms/mentoring/building': () => envelope(buildings.map(({ id, name }) => ({ id, name }))),

    'GET /cms/mentoring/session': ({ query: { category, filter, status, ...page } }) => {
      const found = sessions.filter(
        (session) =>
          (!category || session.categoryId === category) &&
          holds(
            filter,
            session.name,
            session.by.name,
            categoryOf(session)?.name,
            ...session.keywords,
          ),
      );
      return listed(withStatus(found, status).map(toRow), page);
    },

    'GET /cms/mentoring/session/:id': (call) => show(find(call), call),

    'GET /cms/mentoring/session/:id/attendees': (call) => {
      const page = listed(find(call).enrolled, call.query);
      const attendeeProfiles = page.data?.map(({ id, name, email, department, title }) => ({
        userId: id,
        name,
        email,
        department,
        position: title,
      }));
      return { ...page, data: { attendeeProfiles } };
    },

    'GET /cms/mentoring/mentor': ({ query: { filter, ...page } }) =>
      listed(
        approved()
          .filter(({ by, expertises }) => holds(filter, by.name, by.department, ...expertises))
          .map((mentor) => ({ ...summary(mentor), session: sessionsOf(mentor).length })),
        page,
      ),

    'GET /cms/mentoring/asmentor/:id/session': ({ params, query }) => {
      const mentor = approved().find(({ by }) => mentorIdOf(by) === params.id);
      if (!mentor) throw new Refusal(400, 70004);
      const { by, shortBiography, expertises, certificates } = mentor;
      const page = listed(withStatus(sessionsOf(mentor), query.status).map(toRow), query);
      const { id: userId, name, email, department, title: position } = by;
      const person = { userId, name, email, department, position };
      return {
        ...page,
        data: { ...person, shortBiography, expertises, certificates, sessionInfo: page.data },
      };
    },

    'GET /cms/mentoring/mysession': ({ query, employee }) => {
      const own = sessions.filter(({ enrolled }) => enrolled.some(({ id }) => id === employee.id));
      if (own.length === 0) throw new Refusal(400, 70005);
      const rows = withStatus(own, query.status).map(toRow);
      return listed(
        rows.map(({ name, ...row }) => ({ ...row, sessionName: name })),
        query,
      );
    },

    'POST /cms/mentoring/mysession/:id/enroll': (call) => {
      const session = findToAttend(call);
      const { enrolled, attendees, noAttendees, invitee } = session;
      if (enrolled.includes(call.employee)) throw new Refusal(400, 70009);
      if (attendees === 'LIMITED' && enrolled.length >= noAttendees) throw new Refusal(400, 70010);
      if (invitee && invitee !== call.employee.email) throw new Refusal(400);
      session.enrolled = [...enrolled, call.employee];
      return envelope();
    },

    'POST /cms/mentoring/mysession/:id/unenroll': (call) => {
      const session = findToAttend(call);
      if (!session.enrolled.includes(call.employee)) throw new Refusal(400, 70012);
      session.enrolled = session.enrolled.filter((other) => other !== call.employee);
      return envelope();
    },

    'GET /cms/mentoring/asmentor': (call) => {
      const { by, ...profile } = ownProfile(call);
      const sessionCount = sessions.filter((session) => session.by === by).length;
      return envelope({ ...profile, sessions: sessionCount });
    },

    'POST /cms/mentoring/asmentor': ({ body, employee }: Call<MentorProfileBody>) => {
      if (mentors.some(({ by }) => by.id === employee.id)) throw new Refusal(400);
      const { short_biography: shortBiography, expertises } = body;
      const certificates = withIds(body, newId);
      const status = 'NEED_APPROVAL';
      mentors.push({ by: employee, status, shortBiography, expertises, certificates });
      return envelope();
    },

    'PUT /cms/mentoring/asmentor': (call: Call<MentorProfileBody>) => {
      const { short_biography: shortBiography, expertises } = call.body;
      const certificates = withIds(call.body, newId);
      Object.assign(ownProfile(call), { shortBiography, expertises, certificates });
      return envelope();
    },

    'DELETE /cms/mentoring/asmentor/certificate/:id': (call) => {
      const profile = ownProfile(call);
      profile.certificates = profile.certificates.filter(
        ({ idCertificate }) => idCertificate !== call.params.id,
      );
      return envelope();
    },

    'GET /cms/mentoring/asmentor/session': (call) =>
      listed(withStatus(sessionsOf(ownProfile(call)), call.query.status).map(toRow), call.query),

    'POST /cms/mentoring/asmentor/session': (call: Call<NewSession>) => {
      if (ownProfile(call).status !== 'APPROVED') throw new Refusal(403);
      return create(call);
    },

    'GET /cms/mentoring/asmentor/session/:id': (call) => show(findOwn(call), call),

    'PUT /cms/mentoring/asmentor/session/:id': (call: Call<SessionLimit>) => {
      const session = findOwn(call);
      const { attendees, noAttendees } = call.body;
      if (attendees === 'LIMITED' && noAttendees < session.enrolled.length) throw new Refusal(400);
      Object.assign(session, { attendees, noAttendees });
      return envelope();
    },

    'DELETE /cms/mentoring/asmentor/session/:id': (call) => {
      const session = findOwn(call);
      if (session.booking) bookings.remove(session.booking);
      sessions = sessions.filter((other) => other !== session);
      return envelope();
    },

    'POST /cms/mentoring/session/image': ({ body, headers }: Call<Form>) => {
      const { id: imageId } = covers.keep(body);
      const imageUrl = `http://${headers.host}/prod/cms/mentoring/session/image/${imageId}`;
      return envelope({ imageId, imageUrl });
    },

    'GET /cms/mentoring/session/image/:id': withoutSignIn(async ({ params, reply }) => {
      if (!categories.some(({ id }) => id === params.id)) return covers.send(params.id, reply);
      const sample = await readFile(`sandbox/pictures/sample/sessions/${params.id}.png`);
      return reply.type('image/png').send(sample);
    }),

    'DELETE /cms/mentoring/session/image/:id': ({ params }) => {
      covers.remove(params.id);
      return envelope();
    },
  };
};
