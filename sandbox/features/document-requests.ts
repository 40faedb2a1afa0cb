/*
 * Serves requests for letters that HR writes: statements, loan applications and visa applications.
 * Each employee has an own list, seeded at first use and then changed in place. The three forms
 * check their input in different ways and then meet in one function that stores the request as
 * pending. The contents of a form are checked but not kept.
 */
import { now } from '../../app/core/clock';
import type {
  LetterBody,
  LoanBody,
  RequestType,
  VisaBody,
} from '../../app/features/document-requests/types';
import { envelope, refuse, withoutSignIn, type Backend, type Call } from '../backend';
import {
  banks,
  countries,
  idOf,
  purposes,
  seedRequests,
  types,
  type DocumentRequest,
} from '../seeds/document-requests';
import type { Employee } from '../seeds/employees';

const LONGEST_PURPOSE = 100;

export default (): Backend => {
  const requests = new Map<string, DocumentRequest[]>();
  let made = 0;

  // Returns the stored array and not a copy. Adding and deleting rely on this, since they change
  // it directly.
  function ownOf(employee: Employee) {
    const own = requests.get(employee.id) ?? seedRequests(employee);
    requests.set(employee.id, own);
    return own;
  }

  // Searches only the caller's own list, so the id of somebody else's request gives a 404.
  const find = ({ params, employee }: Call) =>
    ownOf(employee).find(({ id }) => id === params.id) ?? refuse(404, 'There is no such request.');

  function add(requestType: RequestType, employee: Employee) {
    // One counter for all employees and types, so no two made requests share an id. The first
    // becomes made-1 and hands 901 to idOf.
    made += 1;
    const requestDate = now().format();
    const requestId = idOf(requestType, requestDate, 900 + made);
    const request = { id: `made-${made}`, requestId, requestType, requestDate };
    // New requests go to the front of the list.
    ownOf(employee).unshift({ ...request, status: 'PENDING' });
    return envelope();
  }

  return {
    'GET /doc/generate/request-type': () => envelope(types.map(({ short, ...type }) => type)),
    'GET /doc/generate/request-purpose': () => envelope(purposes),
    'GET /bank': () => envelope(banks.map((name) => ({ name }))),
    'GET /country': () => envelope(countries.map((name) => ({ name }))),

    'GET /doc/generate/my-request': ({ query, employee }) =>
      envelope(
        ownOf(employee)
          .filter(({ status }) => status === query.status)
          .map(({ reason, isInWork, ...request }) => request),
      ),

    'GET /doc/generate/my-request/:id/reason': (call) => {
      const { requestId, requestType, requestDate, reason } = find(call);
      return envelope({ request: { requestId, requestType, requestDate }, reason });
    },

    'DELETE /doc/documentRm/:id/deleted': (call) => {
      const request = find(call);
      // The list leaves isInWork out, so a pending request can look deletable there and still be
      // refused here.
      if (request.status !== 'PENDING' || request.isInWork)
        refuse(409, 'HR is already working on this request.');
      const own = ownOf(call.employee);
      // The request came from this same array, so indexOf finds it. With a copy it would give -1,
      // and splice would remove the last request instead.
      own.splice(own.indexOf(request), 1);
      return envelope();
    },

    'POST /doc/generate/letter-statement': ({ body, employee }: Call<LetterBody>) => {
      checkPurpose(body.purpose);
      return add('LETTER_OF_STATEMENT', employee);
    },

    'POST /doc/generate/loan-app': ({ body, employee }: Call<LoanBody>) => {
      // A loan needs one of the listed purpose codes, while the other two forms take free text of
      // limited length.
      const isKnown = purposes.some(({ code }) => code === body.purpose);
      if (!isKnown || !banks.includes(body.bank)) refuse(400);
      return add('LOAN_APPLICATION', employee);
    },

    'POST /doc/generate/visa-app': ({ body, employee }: Call<VisaBody>) => {
      checkPurpose(body.purpose);
      // Tests the written form, four digits, two and two. The comparison below depends on it.
      const isDay = (text: string) => /^\d{4}-\d\d-\d\d$/.test(text);
      const isPeriod = isDay(body.startTime) && isDay(body.endTime);
      // Texts in this form sort like their dates, so they can be compared directly: "2024-09-30"
      // comes before "2024-10-01". A period of a single day is accepted.
      if (!isPeriod || body.startTime > body.endTime || !countries.includes(body.country))
        refuse(400);
      return add('VISA_APPLICATION', employee);
    },

    'GET /doc/generate/request/preview': withoutSignIn(({ query, reply }) => {
      const type = types.find(({ code }) => code === query.requestType);
      if (!type) return reply.code(404).send();
      return reply.type('image/svg+xml').send(sample(type.descriptionEN));
    }),
  };
};

const checkPurpose = (purpose: string | null) => {
  // A missing purpose counts as length 0 and passes. 100 characters are still accepted, 101 are
  // not.
  if ((purpose?.length ?? 0) > LONGEST_PURPOSE) refuse(400);
};

/** Draws a letter with grey lines in place of its text. */
function sample(title: string) {
  const line = (y: number, width: number) =>
    `<rect x="60" y="${y}" width="${width}" height="10" rx="5" fill="#DFE6F3"/>`;
  // Four lines, 24 apart, the last one shorter like the end of a paragraph: a start at 220 gives
  // 220, 244, 268 and 292.
  const paragraph = (y: number) =>
    [480, 465, 480, 300].map((width, at) => line(y + at * 24, width));
  // SVG paints in the order of its elements, so the slanted word at the end lies over the letter.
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
