export interface MentorSummary {
  id: string;
  /** Also the id of the photo. */
  userId: string;
  name: string;
  /** Missing if the mentor has entered none. */
  expertises?: string[] | null;
  sessions: number;
}

/** The id of the choice "all categories". It is never sent. */
export const MENTORING_DASHBOARD_ALL = 'all-id-mobile-x';

export interface SessionCategory {
  id: string;
  name: string;
}

/** A session in a list. Its times include the time zone. */
export interface MentoringSession {
  id: string;
  name: string;
  /** The mentor's id, also used to load the photo. */
  userId: string;
  mentorName: string;
  categoryName: string;
  startDatetime: string;
  /** The id of the cover. */
  image: string;
  attendees: 'LIMITED' | 'UNLIMITED';
  /** The number of places. 0 means unlimited. */
  noAttendees: number;
  /** The places taken. */
  noEnrollment?: number;
}

/** Online, in a room of the company that is booked with the session, or anywhere else. */
export type SessionLocation = 'ONLINE' | 'OFFLINE_KIVO' | 'OFFLINE_NON_KIVO';

export interface SessionDetails extends MentoringSession {
  categoryId: string;
  description?: string;
  endDatetime: string;
  keywords: string[];
  /** Coaching is for one mentee, mentoring for several. */
  sessionType: 'COACHING' | 'MENTORING';
  /** "CLOSE" only exists for coaching: then only the invitee can enrol. */
  classType?: 'OPEN' | 'CLOSE' | '';
  location: SessionLocation;
  msTeamsLink?: string;
  locationAddress?: string;
  meetingRoom?: { buildingName: string; floorName: string; roomName: string };
  mentor?: { id: string; userId: string; name: string; sessions: number };
  isEnrolled?: boolean;
  isInvitee?: boolean;
}

export interface SessionAttendee {
  userId: string;
  name: string;
  email?: string;
  department?: string;
  position?: string;
}

/** A certificate has no id until it has been saved. */
export interface MentorCertificate {
  idCertificate: string | null;
  name: string;
  organization: string;
}

/** What mentors write about themselves. */
interface MentorPortrait {
  shortBiography: string;
  expertises: string[];
  certificates: MentorCertificate[];
}

/** The profile of the signed-in user. */
export interface MentorProfile extends MentorPortrait {
  /** Every value but "NEED_APPROVAL" means that the mentor is approved. */
  status: 'NEED_APPROVAL' | 'APPROVED';
  sessions: number;
}

/** A colleague on a card: the signed-in user, or a mentor. */
export interface ShownPerson {
  id?: string;
  userId?: string;
  name?: string;
  email?: string;
  department?: string;
  division?: string;
  title?: string;
  position?: string;
}

/** The public profile of a mentor. */
export interface Mentor extends ShownPerson, MentorPortrait {
  userId: string;
}

export interface MentorProfileBody {
  short_biography: string;
  expertises: string[];
  certificates: MentorCertificate[];
}

export interface SessionLimit {
  attendees: MentoringSession['attendees'];
  /** 0 means unlimited. */
  noAttendees: number;
}

export interface NewSession extends SessionLimit {
  categoryId: string;
  image: string;
  name: string;
  description: string;
  keywords: string[];
  /** "YYYY-MM-DD HH:mm:ss" */
  startDatetime: string;
  endDatetime: string;
  sessionType: SessionDetails['sessionType'];
  classType: SessionDetails['classType'];
  location: SessionLocation;
  msTeamsLink?: string;
  /** The e-mail address of the invitee. */
  emailAttendee?: string;
  locationAddress?: string;
  meetingRoomId?: string;
}
