/*
 * Makes a sample document library from a nested object in which folders are objects and files are
 * strings. `seedLibrary` walks it depth first, asks `contentOf` for the bytes of each file and
 * `createdOn` for its date, and adds up the sizes of folders on the way back. It returns the top
 * level and a flat list of everything, and both hold the same `Entry` objects. Pictures are read
 * from disk during the call, by a path relative to the working directory.
 */
import { readFileSync } from 'node:fs';

import { pdf } from '../pdf';
import { zip } from '../zip';
import { between, day } from './values';

/** A folder, or the name of a file with what it holds: text, or the path of a picture. */
interface Tree {
  [name: string]: Tree | string;
}

/**
 * Lists the newest month first. Each month is subtracted from today and not from the previous
 * result, and Day.js moves a missing day to the end of the month, so no month is skipped even on
 * the 31st.
 */
const monthly = (name: string, extension: string, count: number): Tree =>
  Object.fromEntries(
    Array.from({ length: count }, (_, at) => [
      `${name} ${day(0).subtract(at, 'month').format('YYYY-MM')}.${extension}`,
      '',
    ]),
  );

const holidays = `Date,Holiday
2026-01-01,New Year's Day
2026-03-20,Idul Fitri
2026-05-01,Labour Day
2026-06-01,Pancasila Day
2026-08-17,Independence Day
2026-12-25,Christmas Day
`;

/**
 * The ending of a file name decides how its string is used. A picture needs a path below
 * `sandbox/pictures`, a text or table needs its content, and for PDF and ZIP files the string is
 * ignored.
 */
const tree: Tree = {
  'People and Culture': {
    'Leave and Attendance': {
      'Sick Leave': {
        'Doctor Certificate Template.pdf': '',
        'When to Call In Sick.txt': 'Call your leader before 9 a.m., then ask for the leave here.',
      },
      'Annual Leave Policy.pdf': '',
      'Parental Leave Policy.pdf': '',
      'Public Holidays 2026.csv': holidays,
    },
    Onboarding: {
      'Welcome to Kivo Belora.pdf': '',
      'Your First Week.pdf': '',
      'Map of the Tower.png': 'sample/articles/new-office.png',
    },
    'Code of Conduct.pdf': '',
    'Employee Handbook.pdf': '',
  },
  'IT Guides': {
    'Laptop and Phone': { 'Set Up Your Laptop.pdf': '', 'Lost Phone Checklist.pdf': '' },
    'VPN from Home.pdf': '',
    'Guest WiFi.txt': 'Ask the front desk for a code. It is good for one day.',
  },
  'Safety and Buildings': {
    'Safety Bulletins': monthly('Safety Bulletin', 'pdf', 36),
    'Evacuation Plan.png': 'sample/articles/safety.png',
    'First Aid Rooms.pdf': '',
  },
  'Brand and Photos': {
    'Meeting Rooms': {
      'Training Room.png': 'sample/rooms/training.png',
      'Board Room.png': 'sample/rooms/board.png',
      'Garden Room.png': 'sample/rooms/garden.png',
    },
    'Sports Day.png': 'sample/articles/sports-day.png',
    'Town Hall.png': 'sample/articles/town-hall.png',
    'How We Write.pdf': '',
  },
  'Finance and Travel': {
    'Expense Reports': monthly('Exchange Rates', 'csv', 12),
    'Travel Policy.pdf': '',
    'Per Diem 2026.csv': 'City,Rupiah a day\nJakarta,350000\nSurabaya,300000\nDenpasar,325000\n',
  },
  'Retail Sales': {
    'Price Lists': monthly('Price List', 'csv', 6),
    'Talking to Outlet Owners.pdf': '',
  },
  'Benefits and Insurance': {
    'Insurance Plans Compared.pdf': '',
    'Partner Hospitals.csv': 'Hospital,City\nRS Harapan,Jakarta\nRS Sentosa,Bandung\n',
  },
  Legal: { 'Data Privacy Notice v2.1.pdf': '', 'Non-Disclosure Agreement.pdf': '' },
  'Learning Materials': {
    'Slides and Exercises.zip': '',
    'Reading List.txt': 'Start with the handbook.',
  },
  'Sustainability Reports': monthly('Sustainability Report', 'pdf', 4),
  'Union Agreements': {},
};

/**
 * An ending used in `tree` needs its entry here, or the file would have no type.
 */
const types: Record<string, string> = {
  pdf: 'application/pdf',
  csv: 'text/csv',
  txt: 'text/plain; charset=utf-8',
  png: 'image/png',
  zip: 'application/zip',
};

function contentOf(name: string, extension: string, given: string) {
  if (extension === 'png') return readFileSync(`sandbox/pictures/${given}`);
  // A function, so that a page is made just for the endings that need one. The pattern cuts off
  // the last ending alone: "Data Privacy Notice v2.1.pdf" keeps its "v2.1".
  const page = () =>
    pdf(name.replace(/\.\w+$/, ''), ['Kivo Belora', 'For employees and partners.']);
  if (extension === 'pdf') return page();
  if (extension === 'zip') return zip([{ name: 'Exercises.pdf', content: page() }]);
  return Buffer.from(given || 'Name,Value\nKivo Belora,1\n');
}

/** A file that is named after a month came out when the month began. */
function createdOn(name: string) {
  // Needs year and month, so "Public Holidays 2026.csv" does not match and gets a drawn day within
  // the last 900.
  const month = /\d{4}-\d{2}/.exec(name)?.[0];
  return month ? `${month}-01T02:00:00.000Z` : day(-between(1, 900, name)).toISOString();
}

export interface Entry {
  id: string;
  name: string;
  type: string;
  extension?: string;
  size: number;
  downloadCount: number;
  createdTime: string;
  content?: Buffer;
  /** What lies in a folder. */
  entries: Entry[];
}

export function seedLibrary() {
  const all: Entry[] = [];
  const entriesOf = (folder: Tree): Entry[] =>
    Object.entries(folder).map(([name, inside]) => {
      // The number is taken before the entry is added, so it starts at 1 and equals the position
      // in `all` plus one. Numbers follow the order in `tree`, and an entry inserted there shifts
      // all later ids.
      const id = `doc-${all.length + 1}`;
      const facts = {
        id,
        name,
        downloadCount: between(3, 2400, name),
        createdTime: createdOn(name),
      };
      // Begins as an empty folder and is changed in place below, so that the copy in `all` needs
      // no update.
      const entry: Entry = { ...facts, type: 'FOLDER', size: 0, entries: [] };
      // Must come before the recursion, which derives the next ids from the length of `all`. A
      // folder thereby precedes what it holds: the first two folders and "Sick Leave" are 1 to 3,
      // and the first file is 4.
      all.push(entry);
      if (typeof inside === 'string') {
        const extension = name.split('.').at(-1) ?? '';
        entry.content = contentOf(name, extension, inside);
        entry.type = types[extension];
        entry.extension = `.${extension}`;
        entry.size = entry.content.length;
      } else {
        entry.entries = entriesOf(inside);
        // The entries inside are complete by now, so their sizes already include deeper folders.
        // An empty folder has size 0.
        entry.size = entry.entries.reduce((sum, { size }) => sum + size, 0);
      }
      return entry;
    });
  return { root: entriesOf(tree), all };
}
