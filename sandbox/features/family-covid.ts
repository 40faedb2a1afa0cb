import { readFile } from 'node:fs/promises';

import type { FastifyReply } from 'fastify';

import type {
  CovidRelationship,
  FamilyCovidBody,
  FamilyCovidRecord,
  SwabTest,
} from '../../app/features/family-covid/types';
import { envelope, Refusal, withoutSignIn, type Backend, type Call } from '../backend';
import type { Employee } from '../employees';
import { existing, families, noteUpdate } from '../families';
import { day } from '../seeds';
import { createUploads, type Form } from '../uploads';

interface Case extends FamilyCovidRecord {
  /** The ids of the photos; the seeded one is a sample. */
  positive?: string;
  negative?: string;
  isNegative?: boolean;
}

const SAMPLE = 'sample';

/** In the order in which they were made, which is not the one in which they are shown. */
const valuesOf = (
  entries: [orderNo: number, code: string, english: string, indonesian: string][],
) =>
  entries.map(([orderNo, code, descriptionEN, descriptionID]) => ({
    code,
    descriptionEN,
    descriptionID,
    orderNo,
  }));

const conditions = valuesOf([
  [3, 'HOSPITAL', 'Treated in hospital', 'Dirawat di rumah sakit'],
  [1, 'HOME', 'Isolating at home', 'Isolasi mandiri di rumah'],
  [2, 'FACILITY', 'Isolating in a facility', 'Isolasi di fasilitas isolasi'],
]);

const swabTypes = valuesOf([
  [2, 'ANTIGEN', 'Antigen swab', 'Swab antigen'],
  [1, 'PCR', 'PCR swab', 'Swab PCR'],
]);

const symptoms = valuesOf([
  [1, 'FEVER', 'Fever', 'Demam'],
  [2, 'COUGH', 'Cough', 'Batuk'],
  [3, 'SORE_THROAT', 'Sore throat', 'Sakit tenggorokan'],
  [4, 'SMELL', 'Loss of smell or taste', 'Hilang penciuman atau perasa'],
  [5, 'BREATH', 'Shortness of breath', 'Sesak napas'],
  [6, 'OTHER', 'Other', 'Lainnya'],
]);

const relationship = (seqNo: number, id: string, title: string): CovidRelationship => ({
  id,
  title,
  seqNo,
  hasFreeText: id === 'other',
  hasTracingFeature: id === 'self',
});

const relationships = [
  relationship(5, 'other', 'Other'),
  relationship(1, 'self', 'Myself'),
  relationship(2, 'spouse', 'Husband/Wife'),
  relationship(3, 'child', 'Child'),
  relationship(4, 'parent', 'Parent'),
];

const seedCase = ({ id, address, city }: Employee, fullName: string): Case => ({
  id: `${id}-case`,
  relationshipId: 'spouse',
  relationshipDetail: {},
  fullName,
  address: `${address}, ${city}`,
  currentCondition: 'HOME',
  swabTestType: 'PCR',
  swabTestDate: day(-4).format('YYYY-MM-DD'),
  detailConditions: [
    {
      id: `${id}-day-1`,
      dateSymptoms: day(-5).format('YYYY-MM-DD'),
      symptoms: [
        { code: 'FEVER', symptom: 'Fever' },
        { code: 'COUGH', symptom: 'Cough' },
      ],
    },
  ],
  positive: SAMPLE,
});

function check(body: FamilyCovidBody) {
  const known = relationships.find(({ id }) => id === body.relationshipId);
  const { contactTracing, lastDateWFO, freeText } = body.relationshipDetail ?? {};
  const isComplete =
    known &&
    body.fullName?.trim() &&
    body.address?.trim() &&
    conditions.some(({ code }) => code === body.currentCondition) &&
    body.detailConditions?.length > 0 &&
    (!known.hasFreeText || freeText?.trim()) &&
    (!known.hasTracingFeature || (contactTracing?.length && lastDateWFO));
  if (!isComplete) throw new Refusal(400, undefined, 'The information is not complete.');
  checkTest(body);
}

function checkTest({ swabTestType, swabTestDate }: SwabTest) {
  const isKnown = swabTypes.some(({ code }) => code === swabTestType);
  if (!isKnown || !/^\d{4}-\d\d-\d\d$/.test(swabTestDate))
    throw new Refusal(400, undefined, 'The swab test is not complete.');
}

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

export default (): Backend => {
  const familyOf = families();
  const photos = createUploads({ types: ['image/'] });
  const kept = new Map<string, Case[]>();
  let count = 0;

  const casesOf = (employee: Employee) => {
    const [first] = familyOf(employee).members;
    const cases = kept.get(employee.id) ?? (first ? [seedCase(employee, first.fullName)] : []);
    kept.set(employee.id, cases);
    return cases;
  };
  const caseOf = ({ employee, params }: Call<never>) =>
    existing(casesOf(employee).find(({ id }) => id === params.id));
  const sendPhoto = async (id: string | undefined, reply: FastifyReply) =>
    id === SAMPLE
      ? reply.type('image/png').send(await readFile('sandbox/pictures/sample/articles/health.png'))
      : photos.send(id ?? '', reply);

  return {
    'GET /appvalue/COVID_CONDITION': withoutSignIn(() => envelope(conditions)),
    'GET /appvalue/SWAB_TYPE': withoutSignIn(() => envelope(swabTypes)),
    'GET /appvalue/COVID_SYMPTOM': withoutSignIn(() => envelope(symptoms)),
    'GET /familyCovidInfo/relationship': () => envelope(relationships),

    'GET /familyCovidInfo/myFamily': ({ employee }) => envelope(casesOf(employee).map(listed)),
    'POST /familyCovidInfo/myFamily': ({ employee, body }: Call<FamilyCovidBody>) => {
      check(body);
      const added = { ...body, id: `${employee.id}-case-${++count}` };
      casesOf(employee).push(added);
      noteUpdate(familyOf(employee));
      return envelope(added);
    },
    'GET /familyCovidInfo/myFamily/:id': (call: Call<never>) => envelope(caseOf(call)),
    'PUT /familyCovidInfo/myFamily/:id': (call: Call<FamilyCovidBody>) => {
      check(call.body);
      noteUpdate(familyOf(call.employee));
      return envelope(Object.assign(caseOf(call as Call<never>), call.body));
    },
    'DELETE /familyCovidInfo/myFamily/:id': (call: Call<never>) => {
      const removed = caseOf(call);
      const left = casesOf(call.employee).filter((each) => each !== removed);
      kept.set(call.employee.id, left);
      noteUpdate(familyOf(call.employee));
      return envelope();
    },
    'POST /familyCovidInfo/myFamily/:id/negative': (call: Call<SwabTest>) => {
      checkTest(call.body);
      noteUpdate(familyOf(call.employee));
      return envelope(Object.assign(caseOf(call as Call<never>), call.body, { isNegative: true }));
    },

    'GET /familyCovidInfo/swab/:id/positive': (call: Call<never>) =>
      sendPhoto(caseOf(call).positive, call.reply),
    'POST /familyCovidInfo/swab/:id/positive': (call: Call<Form>) => {
      caseOf(call as Call<never>).positive = photos.keep(call.body).id;
      return envelope();
    },
    'DELETE /familyCovidInfo/swab/:id/positive': (call: Call<never>) => {
      caseOf(call).positive = undefined;
      return envelope();
    },
    'POST /familyCovidInfo/swab/:id/negative': (call: Call<Form>) => {
      caseOf(call as Call<never>).negative = photos.keep(call.body).id;
      return envelope();
    },
  };
};
