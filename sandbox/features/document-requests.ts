import { now } from '../../app/core/clock';
import type {
  LetterBody,
  LoanBody,
  MyDocumentRequest,
  RequestType,
  VisaBody,
} from '../../app/features/document-requests/types';
import { envelope, Refusal, withoutSignIn, type Backend, type Call } from '../backend';
import type { Employee } from '../employees';
import { between, day } from '../seeds';

interface Kept extends MyDocumentRequest {
  by: string;
  reason?: string;
  /** Somebody in HR writes it already: it cannot be cancelled any more. */
  isInWork?: boolean;
}

const types = [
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

const banks = [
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

const purposes = [
  { code: 'HOUSE', descriptionEN: 'Buying a house', descriptionID: 'Pembelian rumah' },
  { code: 'RENOVATION', descriptionEN: 'Renovating a house', descriptionID: 'Renovasi rumah' },
  { code: 'VEHICLE', descriptionEN: 'Buying a vehicle', descriptionID: 'Pembelian kendaraan' },
  { code: 'EDUCATION', descriptionEN: 'Education', descriptionID: 'Pendidikan' },
  { code: 'OTHER', descriptionEN: 'Another purpose', descriptionID: 'Keperluan lain' },
];

const countries = [
  ...['Australia', 'Austria', 'Belgium', 'Canada', 'China', 'Denmark', 'Egypt', 'Finland'],
  ...['France', 'Germany', 'Greece', 'India', 'Italy', 'Japan', 'Kenya', 'Mexico', 'Netherlands'],
  ...['New Zealand', 'Norway', 'Portugal', 'Saudi Arabia', 'South Africa', 'South Korea', 'Spain'],
  ...['Sweden', 'Switzerland', 'Turkey', 'United Arab Emirates', 'United Kingdom'],
  'United States',
];

type Seed = [code: RequestType, daysAgo: number, status: Kept['status'], more?: Partial<Kept>];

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

const LONGEST_PURPOSE = 100;

export default (): Backend => {
  let requests = new Map<string, Kept[]>();
  let made = 0;

  const idOf = (code: RequestType, date: string, number: number) => {
    const short = types.find((type) => type.code === code)?.short;
    return `${short}-${date.slice(2, 4)}-${number}`;
  };

  /** Whoever is new has asked for nothing yet. */
  const seedsOf = ({ id: by, daysHere }: Employee): Kept[] =>
    seeds
      .filter(([, daysAgo]) => daysHere > 30 && daysAgo < daysHere)
      .map(([requestType, daysAgo, status, more], at) => {
        const requestDate = day(-daysAgo, 10).format();
        const requestId = idOf(requestType, requestDate, between(100, 899, `${by} ${at}`));
        return { id: `${by}-${at}`, by, requestId, requestType, requestDate, status, ...more };
      });

  function ownOf(employee: Employee) {
    const own = requests.get(employee.id) ?? seedsOf(employee);
    requests.set(employee.id, own);
    return own;
  }

  function find({ params, employee }: Call) {
    const found = ownOf(employee).find(({ id }) => id === params.id);
    if (!found) throw new Refusal(404, undefined, 'There is no such request.');
    return found;
  }

  function add(requestType: RequestType, employee: Employee) {
    made += 1;
    const requestDate = now().format();
    const requestId = idOf(requestType, requestDate, 900 + made);
    const id = `made-${made}`;
    const own = ownOf(employee);
    own.unshift({ id, by: employee.id, requestId, requestType, requestDate, status: 'PENDING' });
    return envelope();
  }

  const checkPurpose = (purpose: string | null) => {
    if ((purpose?.length ?? 0) > LONGEST_PURPOSE) throw new Refusal(400);
  };

  return {
    'GET /doc/generate/request-type': () => envelope(types.map(({ short, ...type }) => type)),
    'GET /doc/generate/request-purpose': () => envelope(purposes),
    'GET /bank': () => envelope(banks.map((name) => ({ name }))),
    'GET /country': () => envelope(countries.map((name) => ({ name }))),

    'GET /doc/generate/my-request': ({ query, employee }) =>
      envelope(
        ownOf(employee)
          .filter(({ status }) => status === query.status)
          .map(({ by, reason, isInWork, ...request }) => request),
      ),

    'GET /doc/generate/my-request/:id/reason': (call) => {
      const { requestId, requestType, requestDate, reason } = find(call);
      return envelope({ request: { requestId, requestType, requestDate }, reason });
    },

    'DELETE /doc/documentRm/:id/deleted': (call) => {
      const request = find(call);
      if (request.status !== 'PENDING' || request.isInWork)
        throw new Refusal(409, undefined, 'HR is already working on this request.');
      const left = ownOf(call.employee).filter((other) => other !== request);
      requests = new Map(requests).set(call.employee.id, left);
      return envelope();
    },

    'POST /doc/generate/letter-statement': ({ body, employee }: Call<LetterBody>) => {
      checkPurpose(body.purpose);
      return add('LETTER_OF_STATEMENT', employee);
    },

    'POST /doc/generate/loan-app': ({ body, employee }: Call<LoanBody>) => {
      const isKnown = purposes.some(({ code }) => code === body.purpose);
      if (!isKnown || !banks.includes(body.bank)) throw new Refusal(400);
      return add('LOAN_APPLICATION', employee);
    },

    'POST /doc/generate/visa-app': ({ body, employee }: Call<VisaBody>) => {
      checkPurpose(body.purpose);
      const isDay = (text: string) => /^\d{4}-\d\d-\d\d$/.test(text);
      const isPeriod = isDay(body.startTime) && isDay(body.endTime);
      if (!isPeriod || body.startTime > body.endTime || !countries.includes(body.country))
        throw new Refusal(400);
      return add('VISA_APPLICATION', employee);
    },

    'GET /doc/generate/request/preview': withoutSignIn(({ query, reply }) => {
      const type = types.find(({ code }) => code === query.requestType);
      if (!type) return reply.code(404).send();
      return reply.type('image/svg+xml').send(sample(type.descriptionEN));
    }),
  };
};

/** A letter with a grey line in place of each of its own. */
function sample(title: string) {
  const line = (y: number, width: number) =>
    `<rect x="60" y="${y}" width="${width}" height="10" rx="5" fill="#DFE6F3"/>`;
  const paragraph = (y: number) =>
    [480, 465, 480, 300].map((width, at) => line(y + at * 24, width));
  return `<svg xmlns="http://www.w3.org/2000/svg" width="600" height="800" font-family="sans-serif">
<rect width="600" height="800" fill="#fff"/>
<rect x="60" y="56" width="44" height="44" rx="12" fill="#164396"/>
<text x="118" y="85" font-size="18" font-weight="bold" fill="#164396">Kivo Belora</text>
<text x="300" y="170" font-size="24" font-weight="bold" text-anchor="middle" fill="#1F2A44">${title}</text>
${[...paragraph(220), ...paragraph(350), ...paragraph(480)].join('\n')}
<text x="60" y="650" font-size="14" fill="#5B667E">People and Culture</text>
${line(720, 160)}
<text x="300" y="430" font-size="90" font-weight="bold" text-anchor="middle" fill="#5B667E" opacity="0.16" transform="rotate(-35 300 430)">SAMPLE</text>
</svg>`;
}
