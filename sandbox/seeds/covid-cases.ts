/*
 * Holds the choices for reporting a Covid case in a family, and builds one sample case for a given
 * employee. The lists carry codes with English and Indonesian texts and an order number, and the
 * sample case refers to them by code or id. Dates in the case are counted back from the day on
 * which `seedCase` is called.
 */
import type { CovidRelationship, FamilyCovidRecord } from '../../app/features/family-covid/types';
import type { Employee } from './employees';
import { day } from './values';

export interface Case extends FamilyCovidRecord {
  /** The ids of photos of the tests. That of a seeded case is `SAMPLE`. */
  positive?: string;
  negative?: string;
  isNegative?: boolean;
}

export const SAMPLE = 'sample';

/** Values are shown in the order of their numbers, not in that of their making. */
const valuesOf = (
  entries: [orderNo: number, code: string, english: string, indonesian: string][],
) =>
  entries.map(([orderNo, code, descriptionEN, descriptionID]) => ({
    code,
    descriptionEN,
    descriptionID,
    orderNo,
  }));

/**
 * Sorted by number, isolation at home comes first, although it is written second here.
 */
export const conditions = valuesOf([
  [3, 'HOSPITAL', 'Treated in hospital', 'Dirawat di rumah sakit'],
  [1, 'HOME', 'Isolating at home', 'Isolasi mandiri di rumah'],
  [2, 'FACILITY', 'Isolating in a facility', 'Isolasi di fasilitas isolasi'],
]);

export const swabTypes = valuesOf([
  [2, 'ANTIGEN', 'Antigen swab', 'Swab antigen'],
  [1, 'PCR', 'PCR swab', 'Swab PCR'],
]);

export const symptoms = valuesOf([
  [1, 'FEVER', 'Fever', 'Demam'],
  [2, 'COUGH', 'Cough', 'Batuk'],
  [3, 'SORE_THROAT', 'Sore throat', 'Sakit tenggorokan'],
  [4, 'SMELL', 'Loss of smell or taste', 'Hilang penciuman atau perasa'],
  [5, 'BREATH', 'Shortness of breath', 'Sesak napas'],
  [6, 'OTHER', 'Other', 'Lainnya'],
]);

/**
 * The two flags follow from the id: free text belongs to `other` and tracing to `self`. Renaming
 * either id in the list below would silently switch its flag off.
 */
const relationship = (seqNo: number, id: string, title: string): CovidRelationship => ({
  id,
  title,
  seqNo,
  hasFreeText: id === 'other',
  hasTracingFeature: id === 'self',
});

export const relationships = [
  relationship(5, 'other', 'Other'),
  relationship(1, 'self', 'Myself'),
  relationship(2, 'spouse', 'Husband/Wife'),
  relationship(3, 'child', 'Child'),
  relationship(4, 'parent', 'Parent'),
];

/**
 * The case concerns the spouse, so `fullName` is the name of the spouse, which the caller has to
 * pass, while the address is that of the employee. Symptoms begin five days ago, one day before
 * the test. Codes and symptom texts are repeated by hand and must match the lists above. There is
 * a positive photo but no negative one, so the case is still open.
 */
export const seedCase = ({ id, address, city }: Employee, fullName: string): Case => ({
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
