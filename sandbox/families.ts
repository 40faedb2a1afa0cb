/*
 * Makes up a spouse, a child and a home address for an employee when they are first asked for, and
 * keeps them from then on. The lookup from families hands out the kept object itself, so a change
 * to its members or home is seen by later lookups. noteUpdate stamps such a change with today's
 * date, and existing turns a failed search into a refusal.
 */
import { now } from '../app/core/clock';
import type {
  FamilyMemberRecord,
  VaccinationInfo,
  WFHLocationDetails,
} from '../app/features/family-members/types';
import { Refusal } from './backend';
import type { Employee } from './employees';
import { HAS_TO_UPDATE_VACCINES } from './health-days';
import { between, day, oneOf } from './seeds';
import { shared } from './shared';

/**
 * Kept without an age, which would go stale as the clock moves on; the birth date is stored
 * instead.
 */
type Member = Omit<FamilyMemberRecord, 'age'> & { vaccinationInfos: VaccinationInfo[] };

export interface Family {
  members: Member[];
  home: Partial<WFHLocationDetails>;
  /** "YYYY-MM-DD" */
  lastUpdate: string;
}

/**
 * Ids of employees, not names. They get no members and an empty home.
 */
const SINGLE = ['putri', 'fajar', 'kevin'];

const wives = ['Rina Marlina', 'Maya Puspita', 'Tari Wulandari', 'Nia Ramadhani'];
const husbands = ['Agus Setiawan', 'Hadi Santoso', 'Irfan Hakim', 'Yoga Pratama'];
const girls = ['Alya', 'Kirana', 'Nayla'];
const boys = ['Arka', 'Bima', 'Raka'];
const clinics = ['Puskesmas Setiabudi', 'RSUD Tarakan', 'Klinik Menara Sehat'];

function seedMember(
  employee: Employee,
  part: 'SPOUSE' | 'CHILD',
  isFemale: boolean,
  age: number,
): Member {
  // All draws for this member hang on employee and part, so spouse and child of one employee draw
  // under different keys.
  const key = `${employee.id} ${part}`;
  const names = part === 'SPOUSE' ? (isFemale ? wives : husbands) : isFemale ? girls : boys;
  // A child takes the last word of the employee's name. The names for spouses are already full
  // ones.
  const surname = part === 'CHILD' ? ` ${employee.name.split(' ').at(-1)}` : '';
  // Only the child goes without a dose, which is enough for hasToldVaccines to say false.
  const isMissing = HAS_TO_UPDATE_VACCINES.includes(employee.id) && part === 'CHILD';
  // The 30 to 300 extra days put the last birthday safely in the past: age 10 with a draw of 100
  // gives 3750 days ago, so ten years and some months.
  return {
    ID: `${employee.id}-${part.toLowerCase()}`,
    fullName: oneOf(names, key) + surname,
    familyRelationship: part,
    familyRelationshipID: part === 'SPOUSE' ? 'Suami/Istri' : 'Anak',
    birthDate: day(-365 * age - between(30, 300, key)).format('YYYY-MM-DD'),
    birthPlace: oneOf(['Jakarta', 'Bandung', 'Surabaya', 'Semarang'], key),
    gender: isFemale ? 'F' : 'M',
    nationalId: `31740${between(10000000000, 14000000000, key)}`,
    residenceStatus: 'OWN',
    vaccinationInfos: isMissing
      ? []
      : [
          {
            id: `${employee.id}-${part.toLowerCase()}-1`,
            vaccinationCertificate: '',
            vaccinationDate: day(-between(300, 700, key)).format('YYYY-MM-DD'),
            vaccinationLocation: oneOf(clinics, key),
            isVaccinationPlan: false,
          },
        ],
  };
}

function seedFamily(employee: Employee): Family {
  const isWoman = employee.photo.startsWith('woman');
  const isSingle = SINGLE.includes(employee.id);
  // The spouse gets the opposite gender of the employee, which is read from the name of the photo.
  const spouse = () => seedMember(employee, 'SPOUSE', !isWoman, between(30, 45, employee.id));
  const child = () =>
    seedMember(employee, 'CHILD', between(0, 1, employee.id) === 1, between(4, 15, employee.id));
  // The spouse has to stay first: the home below takes members[0] as its contact, with the
  // relation SPOUSE.
  const members = isSingle ? [] : [spouse(), child()];
  return {
    members,
    home: isSingle
      ? {}
      : {
          address: employee.address,
          provinceID: '1',
          cityID: '102',
          districtID: '10203',
          subDistrictID: '1020303',
          locationCode: 'OWN_HOUSE',
          others: '',
          contactName: members[0].fullName,
          contactPhone: `0813555${between(10000, 99999, employee.id)}`,
          contactRelationCode: 'SPOUSE',
        },
    lastUpdate: day(-between(20, 90, employee.id)).format('YYYY-MM-DD'),
  };
}

/** What everybody has told of their families: `const familyOf = families()`. */
export const families = shared(() => {
  const kept = new Map<string, Family>();
  return (employee: Employee) => {
    // Seeds on the first call only. Seeding again would throw away what has been changed since.
    const family = kept.get(employee.id) ?? seedFamily(employee);
    kept.set(employee.id, family);
    return family;
  };
});

/** Of everybody one dose, or the day of it, has to be known. */
export const hasToldVaccines = ({ members }: Family) =>
  members.every(({ vaccinationInfos }) => vaccinationInfos.length > 0);

export const noteUpdate = (family: Family) => {
  family.lastUpdate = now().format('YYYY-MM-DD');
};

/**
 * Wraps the result of a search, so that the caller goes on with an entry that is surely there.
 */
export function existing<Entry>(entry: Entry | undefined): Entry {
  if (!entry) throw new Refusal(400, undefined, 'This entry does not exist any more.');
  return entry;
}
