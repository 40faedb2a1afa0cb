/*
 * Seeds the mentors and their sessions. `categories` is the source of the sessions: `seedSessions`
 * goes through each title in three rounds, takes its mentor from the category and derives times,
 * places and guests from a key of title and round. Bookings have to be seeded first and handed in,
 * since those with a session name become coaching sessions that hold on to their booking. Profiles
 * come from `expertises` by employee id, separately from the sessions.
 */
import type {
  MentorCertificate,
  MentorProfileBody,
  SessionDetails,
} from '../app/features/mentoring/types';
import { employees, type Employee } from './employees';
import type { Booking } from './meeting-rooms';
import { between, day, oneOf } from './seeds';

export interface Mentor {
  by: Employee;
  status: 'APPROVED' | 'NEED_APPROVAL';
  shortBiography: string;
  expertises: string[];
  /**
   * The id is required here, though a submitted profile may lack it; `withIds` fills the gap.
   */
  certificates: (MentorCertificate & { idCertificate: string })[];
}

/**
 * Takes its fields from the app's type and adds what the sandbox needs to know: whole employees
 * instead of names, and the booking behind a session in a company room.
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
  /** "YYYY-MM-DD HH:mm:ss" */
  from: string;
  /**
   * In the same form as `from`, which is also the form of a booking's times, so these are copied
   * without conversion.
   */
  to: string;
  /** Who takes part. */
  enrolled: Employee[];
  /** The e-mail address of the one for whom a closed session is. */
  invitee?: string;
  /** Of its room. */
  booking?: Booking;
}

/**
 * One category with all that its sessions share. Text, keywords and cover are the same for each of
 * its titles; only the title, the mentor and the derived values differ.
 */
interface Topics {
  id: string;
  name: string;
  /**
   * Employee ids. They take turns over the titles and rounds, so their order decides who leads
   * what.
   */
  mentors: string[];
  keywords: string[];
  about: string;
  titles: string[];
}

/** Their ids are also the covers among `pictures/sample/sessions`. */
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
 * An unknown id gives the first employee instead of an error, so a misspelt id above or below
 * shows up as the wrong person.
 */
const person = (id: string) => employees.find((employee) => employee.id === id) ?? employees[0];

/**
 * By employee id. Each key becomes an approved profile in `seedMentors`, so whoever leads a
 * category above needs an entry here as well.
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

/** The ones that home presents. */
export const SPOTLIGHT = ['dimas', 'ratna', 'lina', 'bambang'];

/**
 * A mentor gets the first few of these, from none to all three, so the order matters: whoever has
 * the second also has the first.
 */
const CERTIFICATES = [
  { name: 'Certified Professional Coach', organization: 'Indonesian Coaching Society' },
  { name: 'Mentoring in Organisations', organization: 'Kivo Belora Academy' },
  { name: 'Training of Trainers', organization: 'Nusantara Learning Institute' },
];

/** `fajar` waits for his approval; everybody else who is not here has no profile, or was rejected. */
export const seedMentors = (): Mentor[] => [
  ...Object.entries(expertises).map(([id, fields]) => ({
    by: person(id),
    status: 'APPROVED' as const,
    shortBiography: `${Math.round(person(id).daysHere / 365)} years with the company, most of them in ${person(id).department}. I like questions more than answers, and I always have time for a second coffee.`,
    expertises: fields,
    certificates: CERTIFICATES.slice(0, between(0, 3, `certificates of ${id}`)).map(
      (certificate, at) => ({ idCertificate: `${id}-${at}`, ...certificate }),
    ),
  })),
  {
    by: person('fajar'),
    status: 'NEED_APPROVAL',
    shortBiography: 'Five years in our shops, and still curious every morning.',
    expertises: ['retail sales'],
    certificates: [],
  },
];

/**
 * Keeps the ids that certificates already have and asks `newId` only for those without one. An
 * empty text counts as an id, because `??` replaces just null and undefined. The given
 * certificates are copied, not changed.
 */
export const withIds = ({ certificates }: MentorProfileBody, newId: () => string) =>
  certificates.map((certificate) => ({
    ...certificate,
    idCertificate: certificate.idCertificate ?? newId(),
  }));

/** These two have never enrolled in anything. */
const attending = employees.filter(({ id }) => id !== 'hendra' && id !== 'putri');

/** Every topic once in the past and twice to come. */
const ROUNDS = [-32, 1, 15];

/**
 * For sessions that are neither online nor in a room of the company.
 */
const PLACES = [
  'Kopi Selasar, Jl. Senopati No. 41, Jakarta Selatan',
  'Taman Literasi Blok M, Jakarta Selatan',
];

/** What follows in a room of the company has been booked there: see `seedBookings`. */
export function seedSessions(bookings: Booking[]): Session[] {
  // Three rounds of eight categories with five titles make 120 sessions. Round 0 is the past one;
  // `start` is its distance in days from today, and `round` also shifts the mentors and goes into
  // the ids.
  const sessions = ROUNDS.flatMap((start, round) =>
    categories.flatMap((category, column) =>
      category.titles.map((name, line): Session => {
        // The round is part of the key so that the same title can get another time, kind and place
        // in each round. Prefixes such as "kind of" keep the choices independent of each other.
        const key = `${name} ${round}`;
        const by = person(category.mentors[(line + round) % category.mentors.length]);
        const date = start + ((column * 5 + line * 3) % 14);
        const isWeekend = day(date).day() % 6 === 0;
        // Two days later turns Saturday into Monday and Sunday into Tuesday. The past round ends
        // at day -19 at the latest, so it stays in the past even when moved.
        const from = day(isWeekend ? date + 2 : date, between(4, 8, key) * 2);
        const isCoaching = between(0, 3, `kind of ${key}`) === 0;
        // Coaching is for one person, so it can never be unlimited.
        const isUnlimited = !isCoaching && between(0, 3, `places of ${key}`) === 0;
        // One place for coaching, a multiple of three for a limited session. The 0 of an unlimited
        // one means that there is no limit, not that it is full; `attendees` tells them apart.
        const noAttendees = isCoaching ? 1 : isUnlimited ? 0 : between(2, 6, key) * 3;
        const isOnline = between(0, 2, `place of ${key}`) > 0;
        // The mentor is never a guest of the own session. For `ayu` the bar rises with the round:
        // she needs more than 0 in the past one, more than 1 in the next and more than 2 in the
        // last, which a draw from 0 to 2 cannot reach. So she has sessions behind her and plenty
        // left to enrol in.
        const guests = attending.filter(
          ({ id }) => id !== by.id && between(0, 2, `${id} in ${key}`) > (id === 'ayu' ? round : 0),
        );
        return {
          id: `${category.id}-${line}-${round}`,
          name,
          by,
          image: category.id,
          categoryId: category.id,
          description: category.about,
          keywords: category.keywords,
          from: from.format('YYYY-MM-DD HH:mm:ss'),
          to: from.add(between(2, 4, key) * 30, 'minute').format('YYYY-MM-DD HH:mm:ss'),
          attendees: isUnlimited ? 'UNLIMITED' : 'LIMITED',
          noAttendees,
          sessionType: isCoaching ? 'COACHING' : 'MENTORING',
          classType: isCoaching ? 'OPEN' : '',
          location: isOnline ? 'ONLINE' : 'OFFLINE_NON_KIVO',
          msTeamsLink: isOnline
            ? `https://meetings.example.com/join/${between(1e8, 9e8, key)}`
            : '',
          locationAddress: isOnline ? '' : oneOf(PLACES, key),
          enrolled: isUnlimited ? guests : guests.slice(0, between(0, noAttendees, `taken ${key}`)),
        };
      }),
    ),
  );
  // `seedBookings` marks two bookings this way, one by `siti` and one by `ayu`. The id below is
  // made from the person alone, so a second marked booking by the same person would repeat it.
  // Text and keywords are read from `categories[1]`, so career has to stay second in that list.
  const coaching = bookings
    .filter(({ sessionName }) => sessionName)
    .map((booking): Session => {
      // The one by `ayu` is open to others. The one by `siti` is closed and carries the e-mail
      // address of `ayu` as its invitee, so she meets both sides: as a mentor and as the person
      // invited.
      const isOpen = booking.by.id === 'ayu';
      return {
        ...sessions[0],
        id: `coaching-${booking.by.id}`,
        name: booking.name,
        by: booking.by,
        image: 'career',
        categoryId: 'career',
        description: categories[1].about,
        keywords: categories[1].keywords,
        from: booking.fromTimePeriod,
        to: booking.toTimePeriod,
        attendees: 'LIMITED',
        noAttendees: 1,
        sessionType: 'COACHING',
        classType: isOpen ? 'OPEN' : 'CLOSE',
        invitee: isOpen ? undefined : person('ayu').email,
        location: 'OFFLINE_KIVO',
        msTeamsLink: '',
        locationAddress: '',
        enrolled: [],
        booking,
      };
    });
  // Coaching in company rooms comes first, then the others by round, category and title. The list
  // is not in order of time.
  return [...coaching, ...sessions];
}
