/*
 * Supplies the choices for requesting a document and builds the past requests of an employee.
 * `seedRequests` drops the seeds that do not fit the time the employee has been here, turns the
 * remaining ages into dates, and has `idOf` make a readable number from type, year and a drawn
 * number. The type codes link the seeds to `types`, where the short form for that number is found.
 */
import type { MyDocumentRequest, RequestType } from '../../app/features/document-requests/types';
import type { Employee } from './employees';
import { between, day } from './values';

export interface DocumentRequest extends MyDocumentRequest {
  reason?: string;
  /** HR has started on the document, so that the request can no longer be cancelled. */
  isInWork?: boolean;
}

/**
 * `as const` keeps the codes as literal types, so that comparing them with a `RequestType` is
 * checked by the compiler.
 */
export const types = [
  {
    code: 'LETTER_OF_STATEMENT',
    descriptionEN: 'Letter of Statement',
    descriptionID: 'Surat Pernyataan',
    short: 'LOS',
  },
  {
    code: 'LOAN_APPLICATION',
    descriptionEN: 'Loan Application',
    descriptionID: 'Pengajuan Pinjaman',
    short: 'LOAN',
  },
  {
    code: 'VISA_APPLICATION',
    descriptionEN: 'Visa Application',
    descriptionID: 'Pengajuan Visa',
    short: 'VISA',
  },
] as const;

export const banks = [
  'Bank Arta Khatulistiwa',
  'Bank Bahari Sentosa',
  'Bank Cakrawala Nusantara',
  'Bank Dana Makmur',
  'Bank Guna Karya',
  'Bank Lestari Syariah',
  'Bank Pelita Timur',
  'Bank Pembangunan Sunda Kelapa',
  'Bank Sinar Katulampa',
  'Bank Tirta Kencana',
];

export const purposes = [
  { code: 'HOUSE', descriptionEN: 'Buying a house', descriptionID: 'Pembelian rumah' },
  { code: 'RENOVATION', descriptionEN: 'Renovating a house', descriptionID: 'Renovasi rumah' },
  { code: 'VEHICLE', descriptionEN: 'Buying a vehicle', descriptionID: 'Pembelian kendaraan' },
  { code: 'EDUCATION', descriptionEN: 'Education', descriptionID: 'Pendidikan' },
  { code: 'OTHER', descriptionEN: 'Another purpose', descriptionID: 'Keperluan lain' },
];

/**
 * The spreads merely break the lines; the result is one flat list in alphabetical order, which new
 * entries should keep.
 */
export const countries = [
  ...['Australia', 'Austria', 'Belgium', 'Canada', 'China', 'Denmark', 'Egypt', 'Finland'],
  ...['France', 'Germany', 'Greece', 'India', 'Italy', 'Japan', 'Kenya', 'Mexico', 'Netherlands'],
  ...['New Zealand', 'Norway', 'Portugal', 'Saudi Arabia', 'South Africa', 'South Korea', 'Spain'],
  ...['Sweden', 'Switzerland', 'Turkey', 'United Arab Emirates', 'United Kingdom'],
  'United States',
];

type Seed = [
  code: RequestType,
  daysAgo: number,
  status: DocumentRequest['status'],
  more?: Partial<DocumentRequest>,
];

/**
 * Grouped by status and not sorted by date: 12 days ago stands after 255. `seedRequests` keeps
 * this order, so a caller that needs the newest first has to sort.
 */
const seeds: Seed[] = [
  ['VISA_APPLICATION', 1, 'PENDING'],
  ['LETTER_OF_STATEMENT', 3, 'PENDING', { isInWork: true }],
  ['LOAN_APPLICATION', 20, 'APPROVED'],
  ['LETTER_OF_STATEMENT', 64, 'APPROVED'],
  ['VISA_APPLICATION', 131, 'APPROVED'],
  ['LETTER_OF_STATEMENT', 170, 'APPROVED'],
  ['LETTER_OF_STATEMENT', 255, 'APPROVED'],
  [
    'LOAN_APPLICATION',
    12,
    'REJECTED',
    { reason: 'The bank asks for two full years with the company. You can apply again in August.' },
  ],
  [
    'VISA_APPLICATION',
    98,
    'REJECTED',
    {
      reason:
        'Paspor Anda berlaku kurang dari enam bulan sejak tanggal kepulangan. Perpanjang paspor Anda, perbarui datanya di master data karyawan, lalu ajukan kembali.',
    },
  ],
];

/**
 * Takes the last two digits of the year from the date, which must begin with a four-digit year: a
 * letter of statement from 2026 with number 412 becomes "LOS-26-412". Every code needs its entry
 * in `types`, or the id would begin with "undefined".
 */
export const idOf = (code: RequestType, date: string, number: number) => {
  const short = types.find((type) => type.code === code)?.short;
  return `${short}-${date.slice(2, 4)}-${number}`;
};

/** New employees have no requests yet. */
export const seedRequests = ({ id, daysHere }: Employee): DocumentRequest[] =>
  seeds
    .filter(([, daysAgo]) => daysHere > 30 && daysAgo < daysHere)
    .map(([requestType, daysAgo, status, more], at) => {
      // The filter has run already, so `at` counts the kept seeds without gaps. Somebody here for
      // 190 days loses just the request of 255 days ago and gets eight; after 4 days there are
      // none, although two seeds are younger than that.
      const requestDate = day(-daysAgo, 10).format();
      const requestId = idOf(requestType, requestDate, between(100, 899, `${id} ${at}`));
      // `more` is spread last, so a seed could also replace one of the fields before it.
      return { id: `${id}-${at}`, requestId, requestType, requestDate, status, ...more };
    });
