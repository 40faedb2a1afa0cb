/*
 * Keeps the Covid cases that employees report in their families, from the positive swab test to
 * the negative one, with a photo for each. An employee's cases are made at first use, from the
 * first family member, and then live in a map. Handlers fetch a case through one lookup that
 * returns the stored object, and most changes are written straight onto it. Reports and tests are
 * checked before they are stored.
 */
import type { FamilyCovidBody, SwabTest } from '../../app/features/family-covid/types';
import { envelope, refuse, withoutSignIn, type Backend, type Call } from '../backend';
import { familyOf, noteUpdate, refuseGone } from '../records/families';
import {
  conditions,
  relationships,
  SAMPLE,
  seedCase,
  swabTypes,
  symptoms,
  type Case,
} from '../seeds/covid-cases';
import type { Employee } from '../seeds/employees';
import { sendPicture } from '../send-picture';
import { createUploads, type Form } from '../uploads';

export default (): Backend => {
  const photos = createUploads({ types: ['image/'] });
  const kept = new Map<string, Case[]>();
  let count = 0;

  // Seeds one case if the family has a member, else an empty list. An empty list is kept too, so
  // deleting the last case doesn't bring the seeded one back.
  const casesOf = (employee: Employee) => {
    const [first] = familyOf(employee).members;
    const cases = kept.get(employee.id) ?? (first ? [seedCase(employee, first.fullName)] : []);
    kept.set(employee.id, cases);
    return cases;
  };
  const caseOf = ({ employee, params }: Call) =>
    casesOf(employee).find(({ id }) => id === params.id) ?? refuseGone();

  return {
    'GET /appvalue/COVID_CONDITION': withoutSignIn(() => envelope(conditions)),
    'GET /appvalue/SWAB_TYPE': withoutSignIn(() => envelope(swabTypes)),
    'GET /appvalue/COVID_SYMPTOM': withoutSignIn(() => envelope(symptoms)),
    'GET /familyCovidInfo/relationship': () => envelope(relationships),

    'GET /familyCovidInfo/myFamily': ({ employee }) => envelope(casesOf(employee).map(listed)),
    'POST /familyCovidInfo/myFamily': ({ employee, body }: Call<FamilyCovidBody>) => {
      check(body);
      // The id comes after the body, so an id sent along can't replace it. The counter runs over
      // all employees.
      const added = { ...body, id: `${employee.id}-case-${++count}` };
      casesOf(employee).push(added);
      noteUpdate(employee);
      return envelope(added);
    },
    'GET /familyCovidInfo/myFamily/:id': (call) => envelope(caseOf(call)),
    'PUT /familyCovidInfo/myFamily/:id': (call: Call<FamilyCovidBody>) => {
      check(call.body);
      noteUpdate(call.employee);
      // Only fields in the body are overwritten. A photo added earlier stays if the body doesn't
      // name it.
      return envelope(Object.assign(caseOf(call), call.body));
    },
    'DELETE /familyCovidInfo/myFamily/:id': (call) => {
      const removed = caseOf(call);
      const left = casesOf(call.employee).filter((each) => each !== removed);
      // The filter made a new array, so it has to be put back in the map for the removal to last.
      kept.set(call.employee.id, left);
      noteUpdate(call.employee);
      return envelope();
    },
    'POST /familyCovidInfo/myFamily/:id/negative': (call: Call<SwabTest>) => {
      // Only the test is checked here, since the body holds nothing else. Its type and date take
      // the place of those of the earlier test.
      checkTest(call.body);
      noteUpdate(call.employee);
      return envelope(Object.assign(caseOf(call), call.body, { isNegative: true }));
    },

    'GET /familyCovidInfo/swab/:id/positive': (call) => {
      const { positive = '' } = caseOf(call);
      // A seeded case has a marker in place of an uploaded photo, and the uploads don't know it,
      // so a fixed picture is sent.
      return positive === SAMPLE
        ? sendPicture(call.reply, 'sample/articles/health.png')
        : photos.send(positive, call.reply);
    },
    'POST /familyCovidInfo/swab/:id/positive': (call: Call<Form>) => {
      // The case is looked up before the photo is kept, so an upload for a missing case stores
      // nothing.
      caseOf(call).positive = photos.keep(call.body).id;
      return envelope();
    },
    'DELETE /familyCovidInfo/swab/:id/positive': (call) => {
      caseOf(call).positive = undefined;
      return envelope();
    },
    'POST /familyCovidInfo/swab/:id/negative': (call: Call<Form>) => {
      caseOf(call).negative = photos.keep(call.body).id;
      return envelope();
    },
  };
};

function check(body: FamilyCovidBody) {
  // The relationship decides which further details are needed, so an unknown one makes the report
  // incomplete.
  const known = relationships.find(({ id }) => id === body.relationshipId);
  const { contactTracing, lastDateWFO, freeText } = body.relationshipDetail ?? {};
  // Free text is needed only if the relationship has it. One with tracing needs at least one
  // contact and the last office date; for others these are not looked at.
  const isComplete =
    known &&
    body.fullName?.trim() &&
    body.address?.trim() &&
    conditions.some(({ code }) => code === body.currentCondition) &&
    body.detailConditions?.length > 0 &&
    (!known.hasFreeText || freeText?.trim()) &&
    (!known.hasTracingFeature || (contactTracing?.length && lastDateWFO));
  if (!isComplete) refuse(400, 'The information is not complete.');
  checkTest(body);
}

function checkTest({ swabTestType, swabTestDate }: SwabTest) {
  const isKnown = swabTypes.some(({ code }) => code === swabTestType);
  // Tests the form of the date, and a missing date fails as well.
  if (!isKnown || !/^\d{4}-\d\d-\d\d$/.test(swabTestDate))
    refuse(400, 'The swab test is not complete.');
}

/**
 * A row for the list. It shows the symptoms of the last entry in detailConditions only: after one
 * entry with fever and a later one with cough and headache, it reads "cough, headache". Once the
 * case is negative, that word replaces them.
 */
const listed = ({ id, fullName, relationshipId, ...covidCase }: Case) => ({
  id,
  fullName,
  relationship: relationships.find((each) => each.id === relationshipId)?.title,
  symptoms: covidCase.isNegative
    ? 'Negative'
    : covidCase.detailConditions
        .at(-1)
        ?.symptoms.map(({ symptom }) => symptom)
        .join(', '),
});
