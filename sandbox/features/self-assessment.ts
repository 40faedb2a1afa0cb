/*
 * Takes an employee through the check before a day at the office: the answers give a verdict, the
 * way of travel completes it, and a QR code carries its id. One assessment is kept per employee
 * and day in the office-access records, where the seats of the shuttle car lie under the same key.
 * Later calls name the assessment by that key and change the stored object itself.
 */
import type { AssessmentDay, TransportationMode } from '../../app/features/self-assessment/types';
import { envelope, refuse, type Backend, type Call } from '../backend';
import { qrCode } from '../qr-code';
import {
  assessments,
  dateOf,
  forget,
  hasCode,
  keyOf,
  seats,
  withdraw,
} from '../records/office-access';
import { selfAssessment } from '../seeds/questionnaires';

/** Each of these answers alone means that the employee may not come. */
const ILL = ['symptoms-fever', 'result-positive'];
const TOO_EARLY = ['when-recent', 'travel-abroad'];
const WITH_CARE = ['when-earlier', 'symptoms-cough', 'symptoms-cold', 'travel-city'];

/**
 * The allowed mark feeds into the verdict: choosing a mode without it turns an admitted employee
 * away.
 */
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

export default (): Backend => ({
  'GET /ert/assessment/root': () => envelope(selfAssessment.root),

  'GET /ert/assessment/branch': ({ query }) => envelope(selfAssessment.branch(query.answerID)),

  'GET /ert/assessment/myresponse': ({ employee, query }) => {
    // Anything but "tomorrow" is read as today.
    const date = dateOf(query.requestedDate === 'tomorrow' ? 'tomorrow' : 'today');
    const key = keyOf(employee, date);
    const found = assessments().get(key);
    if (!found) refuse(400, 'There is none yet.');
    // The seat is looked up when asked for and not copied into the assessment, so a cancelled one
    // is gone from the next reply.
    return envelope({ ...found, carSchedule: seats().get(key) });
  },

  'POST /ert/assessment/response': ({ employee, body }: Call<Submission>) => {
    const requestedDate = dateOf(body.requestedDate);
    const ID = keyOf(employee, requestedDate);
    // True if at least one submitted answer is in the list; an entry without an answer counts as
    // an empty text.
    const says = (answers: string[]) =>
      body.answers.some(({ answer = '' }) => answers.includes(answer));
    const isIll = says(ILL);
    const admitted = says(WITH_CARE) ? 'Cation' : 'Allowed';
    // The strictest answer decides: "symptoms-cough" together with "travel-abroad" gives Not
    // Allowed, because the second is in TOO_EARLY.
    const verdict = {
      ID,
      requestedDate,
      assessmentStatus: isIll || says(TOO_EARLY) ? 'Not Allowed' : admitted,
      responseStatus: 'PENDING',
    } as const;
    // A refused verdict is stored too, and a new submission for the same day replaces the earlier
    // one.
    assessments().set(ID, verdict);
    // Illness is answered with status 400 and an error code, but the verdict is still in the
    // reply. A refusal for other answers comes as a normal reply.
    return envelope(verdict, isIll ? { status: 400, errorCode: 21010 } : {});
  },

  'PUT /ert/assessment/response/:id': (call) => {
    const assessment = existing(call);
    // Looked up before anything is changed, so an unknown mode leaves the assessment as it was.
    const { ID, allowed } = modeNamed(call.query.transportationID);
    // The mode can only make the verdict stricter: an allowed one keeps the present status and
    // does not lift an earlier refusal. For the shuttle car, confirming the seat later sets
    // COMPLETE.
    Object.assign(assessment, {
      transportationID: ID,
      transportationAllowed: allowed,
      // Employees who choose the company's car still need a seat.
      responseStatus: ID === 'CARPOOL' ? 'PENDING' : 'COMPLETE',
      assessmentStatus: allowed ? assessment.assessmentStatus : 'Not Allowed',
    });
    return envelope();
  },

  'DELETE /ert/assessment/response/:id': (call) => {
    // Read before the removal below, since the day is known only from the stored assessment.
    const { requestedDate } = existing(call);
    // After a refusal, the employee keeps the day and may try again.
    if (hasCode(call.employee, requestedDate)) withdraw(call.employee, requestedDate);
    else forget(call.employee, requestedDate);
    return envelope();
  },

  'GET /ert/assessment/response/:id/qr': (call) =>
    call.reply.type('image/svg+xml').send(qrCode(`office-access#${existing(call).ID}`)),

  'GET /ert/transportation': () => envelope(modes),

  'GET /ert/transportation/:id': ({ params }) => envelope(modeNamed(params.id)),
});

/** Finds the assessment that the app names, if it is the caller's own. */
function existing({ employee, params }: Call) {
  // Ownership is checked by building the key again from the caller and the stored day; another
  // employee's id gives a different key and is refused like a missing one.
  const found = assessments().get(params.id);
  if (!found || found.ID !== keyOf(employee, found.requestedDate))
    refuse(400, 'This assessment has been cancelled already.');
  return found;
}

const modeNamed = (id: string) =>
  modes.find(({ ID }) => ID === id) ?? refuse(400, 'This way to the office is not known.');
