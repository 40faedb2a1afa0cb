/*
 * Declares two menu trees, drawer and features, as plain data in English and Indonesian. An entry
 * either leads somewhere through target or groups others through subMenu, and the functions
 * imported from who-sees-what decide for which employees it shows. Entries needed in both trees
 * are constants above them: help and approvals go in as the very same object, while health and
 * room are fragments spread into new entries. Nothing is filtered here; whoever reads the trees
 * has to apply seenBy and the rule for groups.
 */
import type { Employee } from './employees';
import {
  hasBenefits,
  isCallTree,
  isGuest,
  isLeader,
  isNewJoiner,
  visitsOutlets,
} from './who-sees-what';

/**
 * One node of a menu tree, nested through subMenu. The type lets target and subMenu both be left
 * out or both be set, but the trees below give each entry exactly one of them, so keep to that
 * when adding one.
 */
export interface MenuEntry {
  /**
   * Optional, because the levels differ: in drawer the top entries carry an icon, in features the
   * entries inside the groups do.
   */
  icon?: string;
  nameEN: string;
  nameID: string;
  /** A path of the app, or a page of the portal where it begins with "portal". */
  target?: string;
  /** An entry above others shows as long as one of them does. */
  subMenu?: MenuEntry[];
  /** Without this, all but guests see the entry. */
  seenBy?: (employee: Employee) => boolean;
}

/**
 * Needed because leaving seenBy out is not the same as showing an entry to all: without it guests
 * are left out. Health News has it and reaches guests, My Mood does not.
 */
const everybody = () => true;
/**
 * Has no names, so it is not a menu entry by itself and has to be spread into one. Spread it
 * first, so that later properties win: Office Reservation keeps the target but replaces the icon
 * with "reservation". The entry Reserve an Office Day writes the same path itself and does not
 * follow a change made here.
 */
const health = { icon: 'health', target: '/call-tree' };
/** Guests have no status to report. */
const help = {
  ...health,
  nameEN: 'Emergency Help',
  nameID: 'Bantuan Darurat',
  seenBy: isGuest,
};
/**
 * Has no icon; both trees add one while spreading it, which leaves this object unchanged.
 */
const room = { nameEN: 'Meeting Room', nameID: 'Ruang Rapat', target: '/meeting-room-booking' };
const approvals = {
  icon: 'approvals',
  nameEN: 'Approvals',
  nameID: 'Persetujuan',
  target: '/centralized-approval',
  seenBy: isLeader,
};
/**
 * Shared by Sessions in drawer and Coaching in features, so that both lead to the same page.
 */
const mentoring = '/people-development/mentoring';

/**
 * Goes up to three levels deep, as in Health & Work Status, Staying Healthy, Health News. A group
 * needs no seenBy of its own: both entries of WFO Reservation ask isCallTree, so the group
 * disappears with them for anybody else. A guest still gets the Health group, through Emergency
 * Help and the two pages open to everybody, but not About, whose only entry has no seenBy.
 */
export const drawer: MenuEntry[] = [
  {
    icon: 'health',
    nameEN: 'Health & Work Status',
    nameID: 'Kesehatan & Status Kerja',
    subMenu: [
      { ...health, nameEN: 'Today’s Status', nameID: 'Status Hari Ini' },
      help,
      { icon: 'mood', nameEN: 'My Mood', nameID: 'Suasana Hati', target: '/mood-submission' },
      {
        nameEN: 'Staying Healthy',
        nameID: 'Hidup Sehat',
        subMenu: [
          {
            nameEN: 'Health News',
            nameID: 'Berita Kesehatan',
            target: '/news-list?category=Health',
            seenBy: everybody,
          },
          {
            nameEN: 'The Tower Clinic',
            nameID: 'Klinik Tower',
            target: 'portal/page/tower-clinic',
            seenBy: everybody,
          },
        ],
      },
    ],
  },
  {
    icon: 'reservation',
    nameEN: 'WFO Reservation',
    nameID: 'Reservasi WFO',
    subMenu: [
      {
        nameEN: 'Reserve an Office Day',
        nameID: 'Pesan Hari Kantor',
        target: '/call-tree',
        seenBy: isCallTree,
      },
      {
        nameEN: 'Office Rules',
        nameID: 'Aturan Kantor',
        target: 'portal/page/office-rules',
        seenBy: isCallTree,
      },
    ],
  },
  { ...room, icon: 'meeting-room' },
  {
    icon: 'coaching',
    nameEN: 'Coaching & Mentoring',
    nameID: 'Coaching & Mentoring',
    subMenu: [
      { nameEN: 'Sessions', nameID: 'Sesi', target: mentoring },
      { nameEN: 'How It Works', nameID: 'Cara Kerja', target: 'portal/page/coaching' },
    ],
  },
  {
    icon: 'benefits',
    nameEN: 'Benefits, Claims & Medical Facilities',
    nameID: 'Tunjangan, Klaim & Fasilitas Kesehatan',
    subMenu: [
      {
        nameEN: 'My Benefits',
        nameID: 'Tunjangan Saya',
        target: '/my-benova',
        seenBy: hasBenefits,
      },
      { nameEN: 'Letters & Loans', nameID: 'Surat & Pinjaman', target: '/request-documents' },
    ],
  },
  approvals,
  {
    icon: 'documents',
    nameEN: 'Document Library',
    nameID: 'Pustaka Dokumen',
    target: '/corporate/documents',
    seenBy: everybody,
  },
  {
    icon: 'quiz',
    nameEN: 'Quizzes & Challenges',
    nameID: 'Kuis & Tantangan',
    subMenu: [
      { nameEN: 'Quizzes', nameID: 'Kuis', target: '/interaction/quiz' },
      { nameEN: 'Challenges', nameID: 'Tantangan', target: '/interaction/activities/challenge' },
      { nameEN: 'My Points', nameID: 'Poin Saya', target: '/interaction/my-points' },
    ],
  },
  {
    icon: 'market',
    nameEN: 'E-Market & Auction',
    nameID: 'E-Market & Auction',
    subMenu: [
      { nameEN: 'E-Market', nameID: 'E-Market', target: '/e-market' },
      { nameEN: 'Auction', nameID: 'Auction', target: '/auction' },
      { nameEN: 'Promote Tavira', nameID: 'Promosikan Tavira', target: '/tavira' },
    ],
  },
  {
    icon: 'documents',
    nameEN: 'About',
    nameID: 'Tentang',
    subMenu: [
      {
        nameEN: 'Terms & Conditions',
        nameID: 'Syarat & Ketentuan',
        target: 'portal/page/market-terms',
      },
    ],
  },
];

/**
 * Has exactly two levels: groups with a name only, and entries with icon and target. The same
 * rules apply as in drawer, so guests see both entries of Facilities but nothing of Community,
 * where no entry has a seenBy.
 */
export const features: MenuEntry[] = [
  {
    nameEN: 'My Work',
    nameID: 'Pekerjaan',
    subMenu: [
      {
        icon: 'rovia',
        nameEN: 'Rovia',
        nameID: 'Rovia',
        target: '/rovia',
        seenBy: visitsOutlets,
      },
      {
        ...health,
        icon: 'reservation',
        nameEN: 'Office Reservation',
        nameID: 'Reservasi Kantor',
        seenBy: isCallTree,
      },
      help,
      { ...room, icon: 'meeting-room' },
      approvals,
      {
        icon: 'benefits',
        nameEN: 'Benefits',
        nameID: 'Tunjangan',
        target: '/my-benova',
        seenBy: hasBenefits,
      },
      { icon: 'coaching', nameEN: 'Coaching', nameID: 'Coaching', target: mentoring },
      {
        icon: 'document-request',
        nameEN: 'Document Requests',
        nameID: 'Permintaan Dokumen',
        target: '/request-documents',
      },
    ],
  },
  {
    nameEN: 'Facilities',
    nameID: 'Fasilitas',
    subMenu: [
      {
        icon: 'documents',
        nameEN: 'Document Library',
        nameID: 'Pustaka Dokumen',
        target: '/corporate/documents',
        seenBy: everybody,
      },
      {
        icon: 'forms',
        nameEN: 'Forms',
        nameID: 'Formulir',
        target: '/interaction/form',
        seenBy: everybody,
      },
    ],
  },
  {
    nameEN: 'Growth',
    nameID: 'Pengembangan',
    subMenu: [
      {
        icon: 'new-joiner',
        nameEN: 'New Joiner Checklist',
        nameID: 'Daftar Periksa',
        target: '/onboarding/new-joiner/checklist',
        seenBy: isNewJoiner,
      },
      {
        icon: 'team',
        nameEN: 'Meet the Team',
        nameID: 'Kenali Tim',
        target: '/onboarding/new-joiner/meet-the-team',
      },
      { icon: 'quiz', nameEN: 'Quizzes', nameID: 'Kuis', target: '/interaction/quiz' },
      {
        icon: 'productivity',
        nameEN: 'Productivity Report',
        nameID: 'Laporan Produktivitas',
        target: '/productivity-report',
      },
    ],
  },
  {
    nameEN: 'Community',
    nameID: 'Komunitas',
    subMenu: [
      {
        icon: 'challenge',
        nameEN: 'Challenges',
        nameID: 'Tantangan',
        target: '/interaction/activities/challenge',
      },
      { icon: 'social', nameEN: 'Social Media', nameID: 'Media Sosial', target: '/social-media' },
      { icon: 'market', nameEN: 'E-Market', nameID: 'E-Market', target: '/e-market' },
      {
        icon: 'referral',
        nameEN: 'Promote Tavira',
        nameID: 'Promosikan Tavira',
        target: '/tavira',
      },
    ],
  },
];
