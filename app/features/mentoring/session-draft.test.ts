/*
 * Checks the way from a draft in the form to what is sent, for new sessions and for a changed
 * number of places. The cases start from one valid draft or one existing session and replace a few
 * fields, so each row shows just what matters to it. A draft that must not be sent has to give
 * `undefined`.
 */
import {
  changedLimit,
  draftOf,
  emptyDraft,
  newSessionOf,
  type SessionDraft,
} from './session-draft';
import type { SessionDetails } from './types';

/**
 * Valid as it stands, and close to the limits on purpose: 300 letters are still accepted while 301
 * are not, and three keywords are enough while two are not. If this draft became invalid, the
 * refusals below would pass for the wrong reason.
 */
const draft: SessionDraft = {
  ...emptyDraft,
  category: { id: 'c1', name: 'Data' },
  image: 'cover',
  name: 'Charts',
  description: 'x'.repeat(300),
  keywords: ['a', 'b', 'c'],
  date: '2026-03-31',
  times: { start: '23:00', end: '00:00' },
  location: 'ONLINE',
  msTeamsLink: 'https://meet',
};
const closed: Partial<SessionDraft> = { classType: 'CLOSE', invitee: 'siti.r' };
/**
 * The explicit `undefined` matters. A spread copies it too, so it wipes out any number the draft
 * already has.
 */
const mentoring: Partial<SessionDraft> = { sessionType: 'MENTORING', noAttendees: undefined };

// An end at 00:00 belongs to the next day. From 23:00 on 31 March the session therefore runs to
// 00:00 on 1 April, which also takes it over the end of a month.
test('sends open coaching that ends at midnight', () => {
  expect(newSessionOf(draft)).toEqual({
    categoryId: 'c1',
    image: 'cover',
    name: 'Charts',
    description: draft.description,
    keywords: ['a', 'b', 'c'],
    startDatetime: '2026-03-31 23:00:00',
    endDatetime: '2026-04-01 00:00:00',
    attendees: 'LIMITED',
    noAttendees: 1,
    sessionType: 'COACHING',
    classType: 'OPEN',
    location: 'ONLINE',
    msTeamsLink: 'https://meet',
  });
});

// In the second row, leftovers of an earlier choice must not get through: the 7 places become 0,
// and `classType` is sent empty although the draft says `CLOSE`. The invitee "a b" would be
// refused for closed coaching but does no harm here, since mentoring does not use it.
test.each<[string, Partial<SessionDraft>, object]>([
  ['the address of an invitee', closed, { emailAttendee: 'siti.r@example.com' }],
  [
    'mentoring without a limit',
    { ...mentoring, attendees: 'UNLIMITED', noAttendees: 7, classType: 'CLOSE', invitee: 'a b' },
    { attendees: 'UNLIMITED', noAttendees: 0, classType: '' },
  ],
  [
    'a room',
    { location: 'OFFLINE_KIVO', room: { id: 'toba', name: 'Toba' } },
    { location: 'OFFLINE_KIVO', meetingRoomId: 'toba' },
  ],
  [
    'an address',
    { location: 'OFFLINE_NON_KIVO', locationAddress: 'Jl. Senopati' },
    { location: 'OFFLINE_NON_KIVO', locationAddress: 'Jl. Senopati' },
  ],
])('sends %s', (_, part, sent) => {
  // `toMatchObject` compares only the fields named in the row. Others may be present without
  // failing the test.
  expect(newSessionOf({ ...draft, ...part })).toMatchObject(sent);
});

// Each row breaks one rule and leaves the rest valid. An end at 09:45 after a start at 10:00 is
// refused, so only midnight may look earlier than the start. Some rules depend on another choice,
// which is why the rows on limits add `mentoring` and those on invitees add `closed`.
test.each<[string, Partial<SessionDraft>]>([
  ['no category', { category: undefined }],
  ['no cover', { image: undefined }],
  ['a description of 301 letters', { description: 'x'.repeat(301) }],
  ['two keywords', { keywords: ['a', 'b'] }],
  ['an end before the start', { times: { start: '10:00', end: '09:45' } }],
  ['no end', { times: { start: '10:00' } }],
  ['no limit yet', mentoring],
  ['a limit of 0', { ...mentoring, noAttendees: 0 }],
  ['no invitee', { ...closed, invitee: '' }],
  ['an invitee with a blank', { ...closed, invitee: 'siti r' }],
  ['no link', { msTeamsLink: '' }],
  ['no room', { location: 'OFFLINE_KIVO' }],
])('sends nothing with %s', (_, part) => {
  expect(newSessionOf({ ...draft, ...part })).toBeUndefined();
});

/**
 * Holds only what these cases need, hence the cast. With 7 of 10 places taken there is room to
 * test a limit on either side of both numbers.
 */
const session = {
  startDatetime: '2026-03-31T10:00:00+07:00',
  endDatetime: '2026-03-31T11:00:00+07:00',
  attendees: 'LIMITED',
  noAttendees: 10,
  noEnrollment: 7,
} as SessionDetails;
const unlimited: SessionDetails = { ...session, attendees: 'UNLIMITED', noAttendees: 0 };

// With 10 places and 7 enrolled, 12 is sent, 10 is no change, and 6 would leave somebody without a
// place. Lifting the limit sends 0 places, even though the draft still holds 10. In the last row a
// limit has been chosen but no usable number given yet, so nothing may be sent.
test.each<[string, SessionDetails, Partial<SessionDraft>, object | undefined]>([
  ['more places', session, { noAttendees: 12 }, { attendees: 'LIMITED', noAttendees: 12 }],
  ['as many as before', session, {}, undefined],
  ['fewer than have enrolled', session, { noAttendees: 6 }, undefined],
  ['any number', session, { attendees: 'UNLIMITED' }, { attendees: 'UNLIMITED', noAttendees: 0 }],
  ['any number as before', unlimited, { noAttendees: undefined }, undefined],
  ['a limit still to be typed', unlimited, { attendees: 'LIMITED' }, undefined],
])('changes a session to %s', (_, before, part, sent) => {
  // The draft is made from the session first and the edits are laid over it, as in the form. The
  // untouched session goes in as well, because only a comparison shows whether anything has
  // changed.
  expect(changedLimit({ ...draftOf(before), ...part }, before)).toEqual(sent);
});
