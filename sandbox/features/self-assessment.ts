import type { AssessmentDay, TransportationMode } from '../../app/features/self-assessment/types';
import { envelope, Refusal, type Backend, type Call } from '../backend';
import { dateOf, officeAccess } from '../office-access';
import { qrCode } from '../qr-code';
import { question, withBranches, type Branches } from '../questions';

const root = [
  question(
    'contact',
    [
      'Have you been in close contact with somebody who has COVID in the last 14 days?',
      'Apakah Anda melakukan kontak erat dengan penderita COVID dalam 14 hari terakhir?',
    ],
    { answers: { 'contact-no': ['No', 'Tidak'], 'contact-yes': ['Yes', 'Ya'] } },
  ),
  question(
    'symptoms',
    [
      'Which of these have you felt in the last three days?',
      'Manakah yang Anda rasakan dalam tiga hari terakhir?',
    ],
    {
      type: 'CheckBox',
      hasOther: true,
      answers: {
        'symptoms-none': ['None of these', 'Tidak ada'],
        'symptoms-fever': ['Fever', 'Demam'],
        'symptoms-cough': ['Cough', 'Batuk'],
        'symptoms-cold': ['Runny nose', 'Pilek'],
      },
    },
  ),
  question(
    'travel',
    [
      'Have you come back from another city or country this week?',
      'Apakah Anda baru kembali dari luar kota atau luar negeri minggu ini?',
    ],
    {
      answers: {
        'travel-no': ['No', 'Tidak'],
        'travel-city': ['Yes, from another city', 'Ya, dari luar kota'],
        'travel-abroad': ['Yes, from another country', 'Ya, dari luar negeri'],
      },
    },
  ),
  question(
    'remark',
    ['Is there anything else that we should know?', 'Adakah hal lain yang perlu kami ketahui?'],
    { type: 'TextBox' },
  ),
];

const branches: Branches = {
  'contact-yes': [
    question('contact-when', ['When was that?', 'Kapan itu terjadi?'], {
      answers: {
        'when-recent': ['Less than five days ago', 'Kurang dari lima hari lalu'],
        'when-earlier': ['Earlier', 'Sebelumnya'],
      },
    }),
    question('contact-test', ['Have you been tested since?', 'Apakah Anda sudah dites?'], {
      answers: { 'test-yes': ['Yes', 'Ya'], 'test-no': ['Not yet', 'Belum'] },
    }),
  ],
  'test-yes': [
    question('test-result', ['What was the result?', 'Apa hasilnya?'], {
      answers: {
        'result-negative': ['Negative', 'Negatif'],
        'result-positive': ['Positive', 'Positif'],
      },
    }),
  ],
};

/** Nobody with one of these may come, whatever else they say. */
const ILL = ['symptoms-fever', 'result-positive'];
const TOO_EARLY = ['when-recent', 'travel-abroad'];
const WITH_CARE = ['when-earlier', 'symptoms-cough', 'symptoms-cold', 'travel-city'];

const modes: TransportationMode[] = [
  { ID: 'CAR', nameEN: 'Private Car', nameID: 'Mobil Pribadi', allowed: true },
  { ID: 'MOTORCYCLE', nameEN: 'Motorcycle', nameID: 'Sepeda Motor', allowed: true },
  { ID: 'CARPOOL', nameEN: 'Shuttle Car', nameID: 'Mobil Antar Jemput', allowed: true },
  { ID: 'TAXI', nameEN: 'Taxi', nameID: 'Taksi', allowed: true },
  { ID: 'PUBLIC', nameEN: 'Public Transport', nameID: 'Transportasi Umum', allowed: false },
];

interface Submission {
  answers: { answer?: string }[];
  requestedDate: AssessmentDay;
}

export default (): Backend => {
  const access = officeAccess();

  /** The caller's own, by the number that the app names. */
  function existing({ employee, params }: Call) {
    const found = access.assessments.get(params.id);
    if (!found || found.ID !== access.keyOf(employee, found.requestedDate))
      throw new Refusal(400, undefined, 'This assessment has been cancelled already.');
    return found;
  }

  const modeNamed = (id: string) => {
    const mode = modes.find(({ ID }) => ID === id);
    if (!mode) throw new Refusal(400, undefined, 'This way to the office is not known.');
    return mode;
  };

  return {
    'GET /ert/assessment/root': () => envelope(withBranches(root, branches)),

    'GET /ert/assessment/branch': ({ query }) =>
      envelope(withBranches(branches[query.answerID], branches)),

    'GET /ert/assessment/myresponse': ({ employee, query }) => {
      const date = dateOf(query.requestedDate === 'tomorrow' ? 'tomorrow' : 'today');
      const key = access.keyOf(employee, date);
      const found = access.assessments.get(key);
      if (!found) throw new Refusal(400, undefined, 'There is none yet.');
      return envelope({ ...found, carSchedule: access.seats.get(key) });
    },

    'POST /ert/assessment/response': ({ employee, body }: Call<Submission>) => {
      const requestedDate = dateOf(body.requestedDate);
      const ID = access.keyOf(employee, requestedDate);
      const says = (answers: string[]) =>
        body.answers.some(({ answer = '' }) => answers.includes(answer));
      const isIll = says(ILL);
      const admitted = says(WITH_CARE) ? 'Cation' : 'Allowed';
      const verdict = {
        ID,
        requestedDate,
        assessmentStatus: isIll || says(TOO_EARLY) ? 'Not Allowed' : admitted,
        responseStatus: 'PENDING',
      } as const;
      access.assessments.set(ID, verdict);
      return envelope(verdict, isIll ? { status: 400, errorCode: 21010 } : {});
    },

    'PUT /ert/assessment/response/:id': (call) => {
      const assessment = existing(call);
      const { ID, allowed } = modeNamed(call.query.transportationID);
      Object.assign(assessment, {
        transportationID: ID,
        transportationAllowed: allowed,
        // Who wants to come by the company's car still needs a seat.
        responseStatus: ID === 'CARPOOL' ? 'PENDING' : 'COMPLETE',
        assessmentStatus: allowed ? assessment.assessmentStatus : 'Not Allowed',
      });
      return envelope();
    },

    'DELETE /ert/assessment/response/:id': (call) => {
      const { requestedDate } = existing(call);
      // Who was refused keeps the day, and may be assessed again.
      if (access.hasCode(call.employee, requestedDate))
        access.withdraw(call.employee, requestedDate);
      else access.forget(call.employee, requestedDate);
      return envelope();
    },

    'GET /ert/assessment/response/:id/qr': (call) =>
      call.reply.type('image/svg+xml').send(qrCode(`office-access#${existing(call).ID}`)),

    'GET /ert/transportation': () => envelope(modes),

    'GET /ert/transportation/:id': ({ params }) => envelope(modeNamed(params.id)),
  };
};
