/*
 * Makes up the notifications that employees find in their inbox, category by category. The
 * messages are templates, some written out here and some derived from the articles when the module
 * loads. On each call, seedNotifications lays them out from newest to oldest, puts the one-time
 * messages before the repeating ones, and gives each an id, a time and a read state. The id also
 * serves as key for filling the words in braces, so it has to be known before the text is. A
 * booking, if there is one, adds a confirmation at the top of the general category.
 */
import { now } from '../../app/core/clock';
import type {
  NotificationCategory,
  NotificationRecord,
} from '../../app/features/notifications/types';
import { articles } from './articles';
import { rooms } from './buildings';
import { employees } from './employees';
import type { Booking } from './room-bookings';
import { oneOf } from './values';

/** Words in braces change each time, as `words` say. */
interface Message extends Pick<
  NotificationRecord,
  'title' | 'description' | 'textLink' | 'mobileLink'
> {
  /** The article that the message is about. Adds its picture and its page. */
  article?: { id: string; language: 'en' | 'id' };
}

/**
 * A message after its words are filled in. Its id joins the category in lower case and a number,
 * as in "approval-47".
 */
export interface Notification extends Message, Pick<NotificationRecord, 'id' | 'isRead'> {
  categoryId: string;
  /**
   * A time object as the clock returns it, not text; whoever sends it out has to format it.
   */
  received: ReturnType<typeof now>;
}

/**
 * The recipe for one category. The list in latest is used up first, then usual repeats until total
 * is reached. So usual must not be empty while total is larger than latest: the remainder of a
 * division by zero is NaN, no message would be found, and reading its title would throw.
 */
interface Category extends Omit<NotificationCategory, 'count'> {
  /** The number of messages in the last weeks. */
  total: number;
  /** How many of the newest are unread. */
  unread: number;
  /** These messages come once each, and are the newest of all. */
  latest: Message[];
  /** These messages come again and again. */
  usual: Message[];
}

/**
 * The keys are the names used in braces, so each name in a message needs a list here; otherwise
 * oneOf receives undefined. The lists are drawn from separately and may differ in length: thing
 * has five entries, barang six.
 */
const words: Record<string, string[]> = {
  // Not the first twelve, as whom developers usually sign in.
  colleague: employees.slice(12).map(({ name }) => name),
  topic: ['Public Speaking', 'Reading a Balance Sheet', 'First Steps as a Leader', 'Negotiation'],
  letter: ['an employment letter', 'a visa letter', 'a housing loan', 'a vehicle loan'],
  surat: ['surat keterangan kerja', 'surat visa', 'pinjaman rumah', 'pinjaman kendaraan'],
  thing: ['folding bicycle', 'reading lamp', 'acoustic guitar', 'rattan handbag', 'teapot'],
  barang: ['sepeda lipat', 'lampu baca', 'gitar akustik', 'tas rotan', 'kamera', 'sofa'],
  lot: ['Office Laptop 14 Inch', 'Ergonomic Work Chair', '27 Inch Monitor', 'Company Phone'],
  klaim: ['kacamata', 'rawat jalan', 'perawatan gigi', 'obat', 'rawat inap'],
  amount: ['Rp 350,000', 'Rp 480,000', 'Rp 725,000', 'Rp 1,250,000', 'Rp 2,100,000'],
};

/**
 * The names go by position only: the first article becomes townHall, the second checkUp, and the
 * rest follow in news. Reordering the articles therefore changes which one opens the general
 * messages and which one appears under Health.
 */
const [townHall, checkUp, ...news] = articles.map(({ id, ...article }, at): Message => {
  // Languages alternate by position, so articles 0 and 2 are in English and article 1, which is
  // checkUp, in Indonesian.
  const isEnglish = at % 2 === 0;
  return {
    title: isEnglish ? article.titleEN : article.titleID,
    description: (isEnglish ? article.textEN : article.textID).join('\n\n'),
    textLink: isEnglish ? 'Read More' : 'Baca Selengkapnya',
    article: { id, language: isEnglish ? 'en' : 'id' },
  };
});

/**
 * The title always says tomorrow and the date of the booking is not checked, so the caller must
 * pass one for tomorrow. The roomId must be among the rooms, or the text has no name to show.
 */
function roomBooked({ roomId, fromTimePeriod, toTimePeriod }: Booking): Message {
  const room = rooms.find(({ id }) => id === roomId)?.name;
  // Cuts hours and minutes out of the text by position: "2030-01-02 09:30:00" gives "09:30". This
  // relies on a date of ten characters and one separator before the time, and converts no time
  // zone.
  const [from, to] = [fromTimePeriod, toTimePeriod].map((time) => time.slice(11, 16));
  return {
    title: 'Your meeting room booking for tomorrow is confirmed',
    description: `Room <b>${room}</b> is yours from <b>${from} to ${to}</b>.\n\nPlans have changed? Cancel the booking, so that colleagues can use the room.`,
    textLink: 'View Meeting Details',
  };
}

const statusReminder: Message = { title: 'Don’t forget to submit your working status today' };

const officeDays: Message = {
  title: 'Reservasi WFO Anda untuk pekan depan telah disetujui oleh atasan langsung',
  description: 'Sampai jumpa di kantor. Jangan lupa <b>pindai kode QR</b> di lobi saat Anda tiba.',
  textLink: 'Lihat Status Kerja',
  mobileLink: '/ert/health',
};

/**
 * Stands in both latest and usual of the general category. Each appearance has its own id, so
 * colleague and topic are drawn anew for each.
 */
const sessionAccepted: Message = {
  title: '{colleague} accepted your coaching session',
  description: 'You talk about <i>{topic}</i>. Bring <u>one question</u> that matters to you.',
};

/**
 * The order here is the order of the result, which is sorted by age only within a category. The
 * totals include latest, so Benefits has its two one-time messages and 24 repeats of the claim, 26
 * in all.
 */
export const categories: Category[] = [
  {
    categoryId: 'GENERAL',
    categoryTitle: 'General',
    total: 64,
    unread: 3,
    latest: [
      townHall,
      statusReminder,
      officeDays,
      {
        title: 'Welcome to our circle of mentors',
        description:
          'The People team has accepted your application. Open your <i>first session</i> whenever you are ready.',
        textLink: 'APPROVED MENTOR',
      },
      sessionAccepted,
      { title: 'Lift 3 dan 4 di Kivo Belora Tower dirawat malam ini' },
      ...news,
      {
        title: 'Pengajuan mentor Anda belum dapat kami terima',
        description:
          'Ceritakan lebih banyak tentang <b>pengalaman memimpin tim</b> di profil Anda, lalu ajukan kembali.',
        textLink: 'REJECTED MENTOR',
      },
    ],
    usual: [statusReminder, sessionAccepted, officeDays],
  },
  {
    categoryId: 'APPROVAL',
    categoryTitle: 'Approval',
    total: 47,
    unread: 12,
    latest: [],
    usual: [
      {
        title: 'Your request for {letter} has been approved',
        description:
          'You find the document with your request. It is valid for <b>three months</b>.',
        textLink: 'View Request Status',
      },
      {
        title: '{colleague} mengajukan cuti tiga hari',
        description: 'Mohon jawab sebelum <b>Jumat</b>, supaya tim dapat mengatur jadwalnya.',
      },
      {
        title: 'Your request for {letter} has been rejected',
        description: 'A document is missing. You can add it and <b>apply again</b> at any time.',
        textLink: 'View Request Status',
      },
      {
        title: 'Permintaan {surat} Anda sedang diproses',
        description: 'Biasanya selesai dalam dua hari kerja.',
        textLink: 'View Request Status',
      },
      { title: '{colleague} has withdrawn a purchase request' },
    ],
  },
  {
    categoryId: 'HEALTH',
    categoryTitle: 'Health',
    total: 38,
    unread: 0,
    latest: [checkUp],
    usual: [
      {
        title: 'Isi self assessment sebelum Anda ke kantor besok',
        description: 'Hanya perlu dua menit. Tanpa itu, kode QR Anda <b>tidak dapat dibuat</b>.',
        textLink: 'Isi Sekarang',
        mobileLink: '/call-tree/self-assessment',
      },
      { title: 'Thank you for submitting your health status' },
    ],
  },
  {
    categoryId: 'MARKETPLACE',
    categoryTitle: 'Marketplace',
    total: 162,
    unread: 118,
    latest: [],
    usual: [
      {
        title: '{colleague} asks whether your {thing} is still for sale',
        description: '“Could I have a look at it on Monday, in the lobby?”',
      },
      {
        title: 'Penawaran Anda untuk {lot} telah dilampaui',
        description: 'Tawaran tertinggi sekarang <b>{amount}</b>.',
        textLink: 'Lihat Lelang Saya',
        mobileLink: 'auction/my_auction',
      },
      { title: '{colleague} menyimpan {barang} Anda di wishlist' },
      {
        title: 'New today: {lot}',
        description: 'The bidding starts at <b>{amount}</b> and ends on Friday at 17:00.',
        textLink: 'See All Auctions',
      },
    ],
  },
  {
    categoryId: 'BENEFITS',
    categoryTitle: 'Benefits',
    total: 26,
    unread: 1,
    latest: [
      {
        title: 'Your family is insured from the first of next month',
        description: 'Dental care and glasses are now part of the plan for all of you.',
        textLink: 'See Your New Insurance Plan',
      },
      {
        title: 'Sisa plafon kesehatan Anda berakhir bulan ini',
        description: 'Anda masih punya <b>{amount}</b>. Ajukan klaim sebelum tutup bulan.',
        textLink: 'Go to Benova Dashboard',
      },
    ],
    usual: [
      {
        title: 'Klaim {klaim} Anda sudah dibayarkan',
        description: '<b>{amount}</b> masuk ke rekening gaji Anda hari ini.',
        textLink: 'View Claim List',
      },
    ],
  },
];

/**
 * Replaces each {kind} with a word from its list. The key joins kind and id, as in
 * "letterapproval-47", so a kind used in both title and description of one message asks with the
 * same key. Article texts pass through here too, so a single word in braces there would also be
 * looked up.
 */
const fill = (text: string, key: string) =>
  text.replace(/{(\w+)}/g, (_, kind: string) => oneOf(words[kind], kind + key));

/** The age of a message in minutes. Some are from today; older ones are further and further apart, over five weeks. */
const ageOf = (at: number, total: number) => 12 + 50 * at + (at / total) ** 2 * 35 * 24 * 60;

/**
 * Everybody has received the same messages by now, and whoever has a room for tomorrow the confirmation.
 * The newest stand first.
 */
export const seedNotifications = (booked?: Booking) =>
  categories.flatMap(({ categoryId, total, unread, usual, ...category }) => {
    // TypeScript carries the check on booked over to the next line through this constant, which
    // works only while booked is never reassigned.
    const isToldHere = booked && categoryId === 'GENERAL';
    // Builds a new list instead of adding to the category, which is shared by all calls. The total
    // stays at 64, so the confirmation moves the others down one place: townHall is "general-64"
    // without a booking and "general-63" with one.
    const latest = isToldHere ? [roomBooked(booked), ...category.latest] : category.latest;
    return Array.from({ length: total }, (_, at): Notification => {
      // Counts down, so the newest message has the highest number and the oldest has 1. Changing a
      // total shifts the ids, and with them the keys for the words.
      const id = `${categoryId.toLowerCase()}-${total - at}`;
      // The position counts from the newest message, not from the start of usual. In Health,
      // checkUp takes position 0, and position 1 gives usual[1 % 2], the second of the usual
      // messages.
      const message = latest[at] ?? usual[at % usual.length];
      // The template is spread first, so that the filled title and description replace its own
      // while the shared object stays as it is. A message without description keeps none. With 12
      // unread, positions 0 to 11 are unread and 12 is the first read one. As for the age,
      // position 32 of 64 gives 12 + 1,600 + 12,600 minutes, just under ten days.
      return {
        ...message,
        id,
        title: fill(message.title, id),
        description: message.description && fill(message.description, id),
        categoryId,
        isRead: at >= unread,
        received: now().subtract(ageOf(at, total), 'minute'),
      };
    });
  });
