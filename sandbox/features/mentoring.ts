/*
 * Lets employees browse mentors and sessions, and enroll in sessions or leave them. The routes in
 * `looking` only read; those in `attending` also replace the `enrolled` list of a session.
 * Sessions become rows through `rowsOf`, which also takes the wanted status, and then go through
 * `listed` with the query. Both changes of enrollment pass `findToAttend` first, so its checks
 * come before their own.
 */
import { envelope, refuse, type Backend, type Call } from '../backend';
import {
  categoryOf,
  findSession,
  listed,
  mentorIdOf,
  mentors,
  rowsOf,
  sessions,
  sessionsOf,
  show,
} from '../records/mentoring';
import { present } from '../records/room-bookings';
import { buildingNames } from '../seeds/buildings';
import { categories, SPOTLIGHT, type Mentor } from '../seeds/mentoring';

/** For employees who look for sessions and mentors. The mentors' side is in `mentors.ts`. */
export default (): Backend => ({ ...looking, ...attending });

const looking: Backend = {
  'GET /cms/mentor/spotlight': () =>
    envelope(
      SPOTLIGHT.flatMap((id) => mentors().filter(({ by }) => by.id === id)).map((mentor) => ({
        ...summaryOf(mentor),
        sessions: sessionsOf(mentor).length,
      })),
    ),

  'GET /cms/mentoring/category': ({ query }) =>
    listed(
      categories.map(({ id, name }) => ({ id, name })),
      query,
    ),

  'GET /cms/mentoring/building': () => envelope(buildingNames),

  'GET /cms/mentoring/session': ({ query: { category, filter, status, ...page } }) => {
    // Category and filter are applied here, the status in `rowsOf`. `listed` receives what is left
    // of the query.
    const found = sessions().filter((session) => {
      const { name, by, keywords, categoryId } = session;
      const isWanted = !category || categoryId === category;
      // One match is enough, be it in the session's name, its mentor, its category or a keyword.
      return isWanted && holds(filter, name, by.name, categoryOf(session)?.name, ...keywords);
    });
    return listed(rowsOf(found, status), page);
  },

  'GET /cms/mentoring/session/:id': (call) => show(findSession(call), call),

  'GET /cms/mentoring/session/:id/attendees': (call) => {
    // Profiles are made only from the entries that `listed` returns. Its other fields are kept in
    // the answer, while `data` becomes an object around the profiles.
    const page = listed(findSession(call).enrolled, call.query);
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
        .map((mentor) => ({ ...summaryOf(mentor), session: sessionsOf(mentor).length })),
      page,
    ),

  'GET /cms/mentoring/asmentor/:id/session': ({ params, query }) => {
    // The path holds the id that `mentorIdOf` makes, as handed out by `summaryOf`, and not the
    // user id. A mentor who is not approved is refused just like an unknown one.
    const mentor = approved().find(({ by }) => mentorIdOf(by) === params.id) ?? refuse(400, 70004);
    const { by, shortBiography, expertises, certificates } = mentor;
    const page = listed(rowsOf(sessionsOf(mentor), query.status), query);
    const { id: userId, name, email, department, title: position } = by;
    const person = { userId, name, email, department, position };
    // `data` has to follow the spread: it replaces the plain rows of the page, which move into
    // `sessionInfo`.
    return {
      ...page,
      data: { ...person, shortBiography, expertises, certificates, sessionInfo: page.data },
    };
  },
};

const attending: Backend = {
  'GET /cms/mentoring/mysession': ({ query, employee }) => {
    const own = sessions().filter(({ enrolled }) => enrolled.some(({ id }) => id === employee.id));
    // Attending nothing is an error here, not an empty list. The status is applied afterwards, so
    // a status without matches does not cause this refusal.
    if (own.length === 0) refuse(400, 70005);
    return listed(
      rowsOf(own, query.status).map(({ name, ...row }) => ({ ...row, sessionName: name })),
      query,
    );
  },

  'POST /cms/mentoring/mysession/:id/enroll': (call) => {
    const session = findToAttend(call);
    const { enrolled, attendees, noAttendees, invitee } = session;
    if (enrolled.includes(call.employee)) refuse(400, 70009);
    // With a limit of 5, the fifth employee gets in, as 4 >= 5 is false, and the sixth is refused.
    // The number counts only for 'LIMITED'.
    if (attendees === 'LIMITED' && enrolled.length >= noAttendees) refuse(400, 70010);
    if (invitee && invitee !== call.employee.email) refuse(400);
    session.enrolled = [...enrolled, call.employee];
    return envelope();
  },

  'POST /cms/mentoring/mysession/:id/unenroll': (call) => {
    const session = findToAttend(call);
    // `includes` and the filter below compare employee objects, not ids, so `enrolled` must hold
    // the same objects that calls carry.
    if (!session.enrolled.includes(call.employee)) refuse(400, 70012);
    session.enrolled = session.enrolled.filter((other) => other !== call.employee);
    return envelope();
  },
};

const approved = () => mentors().filter(({ status }) => status === 'APPROVED');

const summaryOf = ({ by, expertises }: Mentor) => ({
  id: mentorIdOf(by),
  userId: by.id,
  name: by.name,
  expertises,
});

/**
 * The line breaks keep a filter typed on one line from matching across two texts: 'Ann' and 'Art'
 * do not match 'nart'. An undefined text joins as an empty one, and an empty filter matches
 * everything.
 */
const holds = (filter = '', ...texts: (string | undefined)[]) =>
  texts.join('\n').toLowerCase().includes(filter.trim().toLowerCase());

/** Refuses the employee's own sessions, and those that have begun. */
function findToAttend(call: Call) {
  const session = findSession(call);
  if (session.by.id === call.employee.id) refuse(400, 70008);
  // A session that starts at this very moment still passes. Leaving is bound to this as well, so
  // enrollment is final once a session has begun.
  if (session.from < present()) refuse(400, 70011);
  return session;
}
