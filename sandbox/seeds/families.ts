/*
 * Builds the family of an employee: a spouse and one child, or nobody for those listed as single.
 * `seedFamily` decides on sex and age and leaves the details of each person to `seedMember`; the
 * spouse then also serves as the contact for the home. Names, dates and places are drawn with keys
 * that contain the employee's id.
 */
import type {
  FamilyMemberRecord,
  VaccinationInfo,
  WFHLocationDetails,
} from '../../app/features/family-members/types';
import type { Employee } from './employees';
import { between, day, oneOf } from './values';

type Member = Omit<FamilyMemberRecord, 'age'> & { vaccinationInfos: VaccinationInfo[] };

export interface Family {
  members: Member[];
  home: Partial<WFHLocationDetails>;
  /** Written as "YYYY-MM-DD". */
  lastUpdate: string;
}

const SINGLE = ['putri', 'fajar', 'kevin'];
/** The vaccinations of these employees' children are not known yet. */
const HAS_TO_UPDATE_VACCINES = ['dewi'];

const wives = ['Rina Marlina', 'Maya Puspita', 'Tari Wulandari', 'Nia Ramadhani'];
const husbands = ['Agus Setiawan', 'Hadi Santoso', 'Irfan Hakim', 'Yoga Pratama'];
const girls = ['Alya', 'Kirana', 'Nayla'];
const boys = ['Arka', 'Bima', 'Raka'];
const clinics = ['Puskesmas Setiabudi', 'RSUD Tarakan', 'Klinik Menara Sehat'];

function seedMember(employee: Employee, part: 'SPOUSE' | 'CHILD', isFemale: boolean, age: number) {
  const key = `${employee.id} ${part}`;
  const ID = `${employee.id}-${part.toLowerCase()}`;
  const names = part === 'SPOUSE' ? (isFemale ? wives : husbands) : isFemale ? girls : boys;
  // A child takes the last word of the employee's name. The names for spouses are complete
  // already.
  const surname = part === 'CHILD' ? ` ${employee.name.split(' ').at(-1)}` : '';
  const vaccination = {
    id: `${ID}-1`,
    vaccinationCertificate: '',
    vaccinationDate: day(-between(300, 700, key)).format('YYYY-MM-DD'),
    vaccinationLocation: oneOf(clinics, key),
    isVaccinationPlan: false,
  };
  const isMissing = HAS_TO_UPDATE_VACCINES.includes(employee.id) && part === 'CHILD';
  // The 30 to 300 extra days make up for leap days without reaching the next birthday: age 10
  // gives 3,680 to 3,950 days, so the person is ten and not yet eleven. Even a child of four is
  // older than the 700 days that a vaccination may lie back. The national id has 16 digits, five
  // fixed and eleven drawn.
  const member: Member = {
    ID,
    fullName: oneOf(names, key) + surname,
    familyRelationship: part,
    birthDate: day(-365 * age - between(30, 300, key)).format('YYYY-MM-DD'),
    birthPlace: oneOf(['Jakarta', 'Bandung', 'Surabaya', 'Semarang'], key),
    gender: isFemale ? 'F' : 'M',
    nationalId: `31740${between(10000000000, 14000000000, key)}`,
    residenceStatus: 'OWN',
    vaccinationInfos: isMissing ? [] : [vaccination],
  };
  return member;
}

export function seedFamily(employee: Employee): Family {
  const { id, address, photo } = employee;
  const lastUpdate = day(-between(20, 90, id)).format('YYYY-MM-DD');
  if (SINGLE.includes(id)) return { members: [], home: {}, lastUpdate };
  // The sex of the employee is read from the name of the photo, so that name must begin with
  // "woman" for every woman; the spouse gets the opposite one.
  const isWoman = photo.startsWith('woman');
  const spouse = seedMember(employee, 'SPOUSE', !isWoman, between(30, 45, id));
  const child = seedMember(employee, 'CHILD', between(0, 1, id) === 1, between(4, 15, id));
  return {
    members: [spouse, child],
    home: {
      address,
      provinceID: '1',
      provinceName: 'DKI Jakarta',
      cityID: '102',
      cityName: 'Jakarta Selatan',
      districtID: '10203',
      districtName: 'Setiabudi',
      subDistrictID: '1020303',
      locationCode: 'OWN_HOUSE',
      others: '',
      contactName: spouse.fullName,
      contactPhone: `0813555${between(10000, 99999, id)}`,
      contactRelationCode: 'SPOUSE',
    },
    lastUpdate,
  };
}
