import { judgeTimes, momentsOf, type Times } from '@/components/fields/time-window';
import { dayOf, hourOf } from '@/components/text/dates';
import { EnvConfig } from '@/core/settings';
import { regexEmailWithoutDomain } from '@/core/validations';
import type { Building, Floor, MeetingRoom } from '@/features/meeting-rooms/public';

import type {
  NewSession,
  SessionCategory,
  SessionDetails,
  SessionLimit,
  SessionLocation,
} from './types';

export const LONGEST_DESCRIPTION = 300;
const FEWEST_KEYWORDS = 3;

/** A room of the company: first the building, then the floor, then the room. */
export interface RoomChoice {
  building?: Building;
  floor?: Pick<Floor, 'id' | 'floorName'>;
  room?: Pick<MeetingRoom, 'id' | 'name'>;
}

/** The values in the form of a session. */
export interface SessionDraft extends RoomChoice {
  category?: SessionCategory;
  sessionType: SessionDetails['sessionType'];
  /** The id of the cover. */
  image?: string;
  name: string;
  description: string;
  keywords: string[];
  /** "YYYY-MM-DD" */
  date?: string;
  times: Times;
  attendees: SessionLimit['attendees'];
  noAttendees?: number;
  classType: 'OPEN' | 'CLOSE';
  /** The e-mail address of the only invitee, without the "@" and what follows. */
  invitee: string;
  location?: SessionLocation;
  msTeamsLink: string;
  locationAddress: string;
}

export const emptyDraft: SessionDraft = {
  sessionType: 'COACHING',
  name: '',
  description: '',
  keywords: [],
  times: {},
  attendees: 'LIMITED',
  noAttendees: 1,
  classType: 'OPEN',
  invitee: '',
  msTeamsLink: '',
  locationAddress: '',
};

/** Only mentoring sessions can be changed, and only their number of places. */
export const draftOf = (session: SessionDetails): SessionDraft => ({
  ...emptyDraft,
  category: { id: session.categoryId, name: session.categoryName },
  sessionType: 'MENTORING',
  image: session.image,
  name: session.name,
  description: session.description ?? '',
  keywords: session.keywords,
  date: dayOf(session.startDatetime),
  times: { start: hourOf(session.startDatetime), end: hourOf(session.endDatetime) },
  attendees: session.attendees,
  noAttendees: session.noAttendees,
  location: session.location,
  msTeamsLink: session.msTeamsLink ?? '',
  locationAddress: session.locationAddress ?? '',
  ...(session.meetingRoom && {
    building: { id: '', name: session.meetingRoom.buildingName },
    floor: { id: '', floorName: session.meetingRoom.floorName },
    room: { id: '', name: session.meetingRoom.roomName },
  }),
});

const limitOf = ({ attendees, noAttendees = 0 }: SessionDraft): SessionLimit => ({
  attendees,
  noAttendees: attendees === 'LIMITED' ? noAttendees : 0,
});

const hasLimit = ({ attendees, noAttendees = 0 }: SessionDraft) =>
  attendees === 'UNLIMITED' || noAttendees > 0;

/** Whether there are fewer places than people who are already enrolled. */
export const isBelowEnrolment = (
  { attendees, noAttendees = 0 }: SessionDraft,
  { noEnrollment = 0 }: SessionDetails,
) => attendees === 'LIMITED' && noAttendees < noEnrollment;

/** What to save after a change. Undefined if nothing has changed or the change is not valid. */
export function changedLimit(
  draft: SessionDraft,
  session: SessionDetails,
): SessionLimit | undefined {
  const limit = limitOf(draft);
  const isSame =
    limit.attendees === session.attendees &&
    limit.noAttendees === limitOf(draftOf(session)).noAttendees;
  return hasLimit(draft) && !isBelowEnrolment(draft, session) && !isSame ? limit : undefined;
}

/** Where the session takes place. Undefined while that is incomplete. */
function placeOf({ location, msTeamsLink, locationAddress, room }: SessionDraft) {
  if (location === 'ONLINE' && msTeamsLink.trim()) return { location, msTeamsLink };
  if (location === 'OFFLINE_KIVO' && room) return { location, meetingRoomId: room.id };
  if (location === 'OFFLINE_NON_KIVO' && locationAddress.trim())
    return { location, locationAddress };
  return undefined;
}

/** Who may come. Undefined while a closed session has no valid invitee. */
function guestsOf({ sessionType, classType, invitee }: SessionDraft) {
  if (sessionType === 'MENTORING') return { sessionType, classType: '' } as const;
  if (classType === 'OPEN') return { sessionType, classType };
  if (!regexEmailWithoutDomain.test(invitee)) return undefined;
  const emailAttendee = `${invitee}@${EnvConfig.COMPANY_EMAIL_DOMAIN}`;
  return { sessionType, classType, emailAttendee };
}

/** What to send for a new session. Undefined while anything is missing or wrong. */
export function newSessionOf(draft: SessionDraft): NewSession | undefined {
  const { category, image, name, description, keywords, date, times } = draft;
  const { start, end } = times;
  const place = placeOf(draft);
  const guests = guestsOf(draft);
  if (!category || !image || !date || !start || !end || !place || !guests) return undefined;
  const isComplete =
    name.trim() &&
    description.trim() &&
    description.length <= LONGEST_DESCRIPTION &&
    keywords.length >= FEWEST_KEYWORDS &&
    !judgeTimes(times).isInvalid &&
    hasLimit(draft);
  if (!isComplete) return undefined;
  const [startDatetime, endDatetime] = momentsOf(date, start, end);
  return {
    ...{ categoryId: category.id, image, name, description, keywords, startDatetime, endDatetime },
    ...limitOf(draft),
    ...guests,
    ...place,
  };
}
