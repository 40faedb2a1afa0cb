export interface MentorSummary {
  id: string;
  /** The backend knows their photo by it. */
  userId: string;
  name: string;
  /** Some mentors name none. */
  expertises?: string[] | null;
  sessions: number;
}

/** The id that stands for every category. It is never sent. */
export const MENTORING_DASHBOARD_ALL = 'all-id-mobile-x';

export interface SessionCategory {
  id: string;
  name: string;
}

/** One of many sessions, as lists show it. Times carry their zone. */
export interface MentoringSession {
  id: string;
  name: string;
  /** The mentor's id, by which the backend knows their photo. */
  userId: string;
  mentorName: string;
  categoryName: string;
  startDatetime: string;
  /** The id of the cover. */
  image: string;
  attendees: 'LIMITED' | 'UNLIMITED';
  /** The places of a limited session; 0 of an unlimited one. */
  noAttendees: number;
  /** The places taken. */
  noEnrollment: number;
}

/** A session is held online, in a room of the company that is booked along with it, or anywhere else. */
export type SessionLocation = 'ONLINE' | 'OFFLINE_KIVO' | 'OFFLINE_NON_KIVO';

export interface SessionDetails extends MentoringSession {
  categoryId: string;
  description?: string;
  endDatetime: string;
  keywords: string[];
  /** Coaching is for one mentee, mentoring for several. */
  sessionType: 'COACHING' | 'MENTORING';
  /** Coaching may be closed: then only the invitee may enrol. */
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

/** What mentors tell about themselves. */
interface MentorPortrait {
  shortBiography: string;
  expertises: string[];
  certificates: MentorCertificate[];
}

/** The profile of the signed-in user. */
export interface MentorProfile extends MentorPortrait {
  /** Whatever else it says, the mentor is approved. */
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

/** A mentor as everybody may see them. */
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
  /** 0 stands for any number. */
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
  /** The address of the invitee. */
  emailAttendee?: string;
  locationAddress?: string;
  meetingRoomId?: string;
}
