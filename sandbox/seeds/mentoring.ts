/*
 * Builds mentors and their sessions. `seedMentors` makes approved profiles from `expertises` and
 * adds one that still awaits approval. `seedSessions` puts the coachings that belong to room
 * bookings first and then creates a session for every title of every topic in each of three
 * rounds, one past and two to come. With eight topics of five titles that makes 120 sessions
 * beside the coachings. People are looked up by id in `employees`, so each id written here must
 * exist there.
 */
import type { MentorCertificate, SessionDetails } from '../../app/features/mentoring/types';
import { employees, employeeWith, type Employee } from './employees';
import type { Booking } from './room-bookings';
import { between, day, oneOf } from './values';

export interface Mentor {
  by: Employee;
  status: 'APPROVED' | 'NEED_APPROVAL';
  shortBiography: string;
  expertises: string[];
  /**
   * The id is added beside the certificate's own fields, made of the mentor's id and a position,
   * as in "dimas-0".
   */
  certificates: (MentorCertificate & { idCertificate: string })[];
}

/**
 * Picks the stored fields from the app's type; the host, the times and the guests are kept in the
 * form declared here.
 */
export interface Session extends Pick<
  SessionDetails,
  | 'id'
  | 'name'
  | 'image'
  | 'categoryId'
  | 'description'
  | 'keywords'
  | 'attendees'
  | 'noAttendees'
  | 'sessionType'
  | 'classType'
  | 'location'
  | 'msTeamsLink'
  | 'locationAddress'
> {
  by: Employee;
  /** Both times are written as "YYYY-MM-DD HH:mm:ss". */
  from: string;
  /**
   * Calculated from the start for the sessions of the topics, and taken from the room booking for
   * coachings.
   */
  to: string;
  enrolled: Employee[];
  /** Only the employee with this e-mail address may join. */
  invitee?: string;
  /**
   * Set just for coachings that take place in a booked meeting room.
   */
  booking?: Booking;
}

interface Topics {
  id: string;
  name: string;
  /**
   * Employee ids, which take turns as hosts. The list must not be empty, since the turn is a
   * remainder of its length.
   */
  mentors: string[];
  keywords: string[];
  about: string;
  /**
   * Titles are addressed by position, which becomes part of the session id. Changing their order
   * gives existing ids to other sessions.
   */
  titles: string[];
}

/** The ids are also the names of the covers in `pictures/sample/sessions`. */
export const categories: Topics[] = [
  {
    id: 'leadership',
    name: 'Leadership',
    mentors: ['dimas', 'bambang', 'ratna'],
    keywords: ['team', 'feedback', 'trust'],
    about:
      'Leading people is learned by doing. We look at situations from our own teams, try them out in pairs, and end with one thing to do differently next week.',
    titles: [
      'Your First Hundred Days as a Leader',
      'Feedback That Helps',
      'Memimpin Tim yang Bekerja dari Mana Saja',
      'Delegating Without Losing Sight',
      'Difficult Conversations',
    ],
  },
  {
    id: 'career',
    name: 'Career Planning',
    mentors: ['ratna', 'slamet', 'nadia'],
    keywords: ['career', 'goals', 'growth'],
    about:
      'Bring the question that keeps you busy: the next role, a change of department, or simply where to begin. You leave with a plan for the next six months.',
    titles: [
      'Finding Your Next Role',
      'Menyusun Rencana Karier Lima Tahun',
      'From Specialist to Generalist',
      'Preparing for an Internal Interview',
      'Belajar dari Kegagalan',
    ],
  },
  {
    id: 'technology',
    name: 'Network & Technology',
    mentors: ['dimas', 'rizky', 'bambang'],
    keywords: ['5G', 'radio', 'planning'],
    about:
      'How our network grows, told by those who plan it. No formulas needed; bring a site or a map that you would like to understand better.',
    titles: [
      '5G in Plain Words',
      'How a New Site Comes to Life',
      'Dasar-Dasar Perencanaan Radio',
      'Reading Coverage Maps',
      'Automating the Boring Parts',
    ],
  },
  {
    id: 'data',
    name: 'Data & Analytics',
    mentors: ['rizky', 'ayu'],
    keywords: ['data', 'charts', 'spreadsheets'],
    about:
      'Numbers only help when people understand them. We work on real reports with harmless data, and improve them together step by step.',
    titles: [
      'Charts That Everybody Understands',
      'From Spreadsheet to Dashboard',
      'Bercerita dengan Data',
      'Asking Better Questions of Your Data',
      'Forecasting for Beginners',
    ],
  },
  {
    id: 'communication',
    name: 'Communication',
    mentors: ['dimas', 'nadia', 'lina'],
    keywords: ['presentation', 'writing', 'voice'],
    about:
      'Everybody speaks for two minutes, and everybody gets one kind and one useful remark. Small groups, plenty of practice, no slides.',
    titles: [
      'Speaking Up in Large Meetings',
      'Presentasi yang Diingat Orang',
      'Writing Mails That Get an Answer',
      'Storytelling for Engineers',
      'Listening Is Half of It',
    ],
  },
  {
    id: 'sales',
    name: 'Sales & Negotiation',
    mentors: ['lina', 'yuni'],
    keywords: ['customers', 'retail', 'negotiation'],
    about:
      'Experiences from our shops and from large accounts. We play through a negotiation twice: once as usual, and once better prepared.',
    titles: [
      'The First Minute with a Customer',
      'Negosiasi yang Menguntungkan Kedua Pihak',
      'Preparing for Price Talks',
      'What Our Best Shops Do Differently',
      'Mengelola Target Tanpa Stres',
    ],
  },
  {
    id: 'wellbeing',
    name: 'Well-being',
    mentors: ['siti', 'slamet'],
    keywords: ['balance', 'health', 'habits'],
    about:
      'Small habits that make long days easier, tried by colleagues in shifts, in the field and at the desk. Please wear something comfortable.',
    titles: [
      'Breaks That Really Help',
      'Tidur Lebih Baik, Bekerja Lebih Baik',
      'Staying Calm When It Burns',
      'A Healthy Desk',
      'Menjaga Energi Sepanjang Hari',
    ],
  },
  {
    id: 'finance',
    name: 'Personal Finance',
    mentors: ['yuni', 'slamet'],
    keywords: ['saving', 'budget', 'family'],
    about:
      'For everybody who wonders where the salary has gone by the twentieth. We set up a simple budget that fits on one page.',
    titles: [
      'A Budget on One Page',
      'Dana Darurat: Mulai dari Mana?',
      'Saving for Your First Home',
      'Insurance Without the Small Print',
      'Mengajarkan Uang kepada Anak',
    ],
  },
];

/**
 * Whoever is listed here gets an approved profile. All mentors of the topics above and those in
 * `SPOTLIGHT` are included, and a new one should be added here as well.
 */
const expertises: Record<string, string[]> = {
  dimas: ['network planning', 'leadership', 'public speaking'],
  ratna: ['career planning', 'negotiation'],
  lina: ['retail sales'],
  bambang: ['leadership', '5G'],
  siti: ['workplace safety', 'career coaching', 'well-being'],
  ayu: ['coverage maps', 'data storytelling'],
  rizky: ['radio planning', 'automation', 'spreadsheets', 'data'],
  nadia: ['interviews', 'public speaking'],
  slamet: ['people services', 'personal finance'],
  yuni: ['sales', 'negotiation', 'budgeting'],
};

/** Home presents these mentors. */
export const SPOTLIGHT = ['dimas', 'ratna', 'lina', 'bambang'];

const CERTIFICATES = [
  { name: 'Certified Professional Coach', organization: 'Indonesian Coaching Society' },
  { name: 'Mentoring in Organisations', organization: 'Kivo Belora Academy' },
  { name: 'Training of Trainers', organization: 'Nusantara Learning Institute' },
];

function seedMentor(id: string, fields: string[]): Mentor {
  // The `!` relies on every key of `expertises` being an employee id; an unknown one would fail on
  // the next line.
  const by = employeeWith(id)!;
  // Rounded to the nearest year: 1,290 days are 3.5 and become 4, while 4,105 days become 11.
  const years = Math.round(by.daysHere / 365);
  return {
    by,
    status: 'APPROVED',
    shortBiography: `${years} years with the company, most of them in ${by.department}. I like questions more than answers, and I always have time for a second coffee.`,
    expertises: fields,
    certificates: CERTIFICATES.slice(0, between(0, 3, `certificates of ${id}`)).map(
      (certificate, at) => ({ idCertificate: `${id}-${at}`, ...certificate }),
    ),
  };
}

/** All other employees have no profile, or were rejected. */
export const seedMentors = (): Mentor[] => [
  ...Object.entries(expertises).map(([id, fields]) => seedMentor(id, fields)),
  {
    by: employeeWith('fajar')!,
    status: 'NEED_APPROVAL',
    shortBiography: 'Five years in our shops, and still curious every morning.',
    expertises: ['retail sales'],
    certificates: [],
  },
];

/** Every topic comes once in the past and twice in the next weeks, from these days on. */
const ROUNDS = [-32, 1, 15];

/**
 * These ids are kept out of the guests of every topic session.
 */
const NEVER_ENROLLED = ['hendra', 'putri'];

const PLACES = [
  'Kopi Selasar, Jl. Senopati No. 41, Jakarta Selatan',
  'Taman Literasi Blok M, Jakarta Selatan',
];

/**
 * `column` is the position of the topic, `line` that of the title, and `round` that in `ROUNDS`.
 * Most draws use a key with title and round, so that one title can be a coaching in one round and
 * a large online session in the next.
 */
function seedSession(column: number, line: number, round: number): Session {
  const { id: categoryId, about: description, keywords, mentors, titles } = categories[column];
  const name = titles[line];
  const key = `${name} ${round}`;
  // Adding the round moves a title on to the next mentor each time. With three mentors all of them
  // have a turn; with two, the first and the last round share one.
  const by = employeeWith(mentors[(line + round) % mentors.length])!;
  // Spreads the sessions over 14 days: topic 2 and title 3 give (10 + 9) % 14 = 5, which in round
  // 1 is 6 days from today. The two coming rounds start 14 days apart, so each fills its own
  // fortnight.
  const date = ROUNDS[round] + ((column * 5 + line * 3) % 14);
  // Day.js counts Sunday as 0 and Saturday as 6, and these two alone leave no remainder.
  const isWeekend = day(date).day() % 6 === 0;
  // Two days later turns Saturday into Monday and Sunday into Tuesday. Sessions of the past round
  // stay in the past, as the latest possible day is -32 + 13 + 2 = -17.
  const from = day(isWeekend ? date + 2 : date, between(4, 8, key) * 2);
  const isCoaching = between(0, 3, `kind of ${key}`) === 0;
  // A coaching is ruled out first, since it has exactly one place.
  const isUnlimited = !isCoaching && between(0, 3, `places of ${key}`) === 0;
  // The 0 stands for no limit and goes together with `UNLIMITED` below. Other mentorings get a
  // multiple of three, from 6 to 18.
  const noAttendees = isCoaching ? 1 : isUnlimited ? 0 : between(2, 6, key) * 3;
  const isOnline = between(0, 2, `place of ${key}`) > 0;
  // Hosts do not attend their own session. Other employees come if their number is above 0, but
  // for `ayu` it must be above the round: 1 or 2 in the past round, 2 in the next, and no number
  // is enough in the last. That leaves sessions which `ayu` can still join.
  const guests = employees.filter(
    ({ id }) =>
      id !== by.id &&
      !NEVER_ENROLLED.includes(id) &&
      between(0, 2, `${id} in ${key}`) > (id === 'ayu' ? round : 0),
  );
  // The guests are cut to a drawn number that does not exceed the places, so a session may be
  // empty, partly taken or full. Guests keep the order of `employees`, so `ayu`, who stands first
  // there, remains unless the number is 0.
  return {
    ...{ name, by, categoryId, description, keywords, noAttendees },
    id: `${categoryId}-${line}-${round}`,
    image: categoryId,
    from: from.format('YYYY-MM-DD HH:mm:ss'),
    to: from.add(between(2, 4, key) * 30, 'minute').format('YYYY-MM-DD HH:mm:ss'),
    attendees: isUnlimited ? 'UNLIMITED' : 'LIMITED',
    sessionType: isCoaching ? 'COACHING' : 'MENTORING',
    classType: isCoaching ? 'OPEN' : '',
    location: isOnline ? 'ONLINE' : 'OFFLINE_NON_KIVO',
    msTeamsLink: isOnline ? `https://meetings.example.com/join/${between(1e8, 9e8, key)}` : '',
    locationAddress: isOnline ? '' : oneOf(PLACES, key),
    enrolled: isUnlimited ? guests : guests.slice(0, between(0, noAttendees, `taken ${key}`)),
  };
}

/** A coaching in a meeting room, which has been booked for it. */
function coachingIn(booking: Booking): Session {
  // Position 1 must remain the career topic, because image and category are written out as
  // "career" below.
  const { about: description, keywords } = categories[1];
  // A coaching booked by `ayu` is open to others; one booked by anybody else is closed, with `ayu`
  // as the invited person.
  const isOpen = booking.by.id === 'ayu';
  // The id names just the person who booked, so it is unique as long as nobody has two bookings
  // with a session. The times are taken over as they are and must already have the format that
  // `Session` asks for.
  return {
    ...{ description, keywords, booking },
    id: `coaching-${booking.by.id}`,
    name: booking.name,
    by: booking.by,
    image: 'career',
    categoryId: 'career',
    from: booking.fromTimePeriod,
    to: booking.toTimePeriod,
    attendees: 'LIMITED',
    noAttendees: 1,
    sessionType: 'COACHING',
    classType: isOpen ? 'OPEN' : 'CLOSE',
    invitee: isOpen ? undefined : employeeWith('ayu')!.email,
    location: 'OFFLINE_KIVO',
    msTeamsLink: '',
    locationAddress: '',
    enrolled: [],
  };
}

/**
 * Bookings without a `sessionName` are ordinary meetings and are passed over. The rest is ordered
 * by round, topic and title, not by time, so sort the result where the date matters.
 */
export const seedSessions = (bookings: Booking[]) => [
  ...bookings.filter(({ sessionName }) => sessionName).map(coachingIn),
  ...ROUNDS.flatMap((_, round) =>
    categories.flatMap(({ titles }, column) =>
      titles.map((_title, line) => seedSession(column, line, round)),
    ),
  ),
];
