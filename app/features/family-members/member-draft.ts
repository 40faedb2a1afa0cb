import dayjs from 'dayjs';

import { holds } from '@/core/backend/sender';
import { now } from '@/core/clock';
import { validateDigits } from '@/core/validations';
import type { PickedFile } from '@/platform/files/types';

import { byCode } from './by-code';
import type {
  AppValue,
  FamilyMemberBody,
  FamilyMemberRecord,
  Gender,
  ResidenceStatus,
  VaccinationInfo,
} from './types';

export interface VaccinationDraft {
  /** Identifies the entry within the form. */
  key: number;
  /** The backend's id; missing until the vaccination is saved. */
  id?: string;
  isPlan: boolean;
  /** "YYYY-MM-DD" */
  date: string;
  location: string;
  /** The id of the stored picture. */
  certificate?: string;
  /** A picture that has not been sent yet. */
  photo?: PickedFile;
  isEdited: boolean;
}

/** The values of the form. Parts that were already saved are not sent again. */
export interface MemberDraft {
  /** Missing until the member is saved. */
  ID?: string;
  name: string;
  nationalID: string;
  gender?: Gender;
  birthplace: string;
  birthDate: string;
  relationship?: AppValue;
  residenceStatus?: ResidenceStatus;
  vaccinations: VaccinationDraft[];
  /** The member as already saved, when a later step has failed. */
  saved?: FamilyMemberBody;
}

export interface Choices {
  relationships: AppValue[];
  residences: ResidenceStatus[];
}

export const emptyDraft: MemberDraft = {
  name: '',
  nationalID: '',
  birthplace: '',
  birthDate: '',
  vaccinations: [],
};

/** Any field can be missing in the record: the form then asks for it. */
export const draftOf = (member: FamilyMemberRecord, choices: Choices): MemberDraft => ({
  ID: member.ID,
  name: member.fullName ?? '',
  nationalID: member.nationalId ?? '',
  gender: member.gender,
  birthplace: member.birthPlace ?? '',
  birthDate: member.birthDate ?? '',
  relationship: choices.relationships.find(byCode(member.familyRelationship)),
  residenceStatus: choices.residences.find(({ code }) => code === member.residenceStatus),
  vaccinations: [...(member.vaccinationInfos ?? [])]
    .sort((a, b) => dayjs(a.vaccinationDate).diff(b.vaccinationDate))
    .map((entry, key) => ({
      key,
      id: entry.id,
      isPlan: !!entry.isVaccinationPlan,
      date: entry.vaccinationDate ?? '',
      location: entry.vaccinationLocation ?? '',
      certificate: entry.vaccinationCertificate || undefined,
      isEdited: false,
    })),
});

export const newVaccination = (others: VaccinationDraft[]): VaccinationDraft => ({
  key: Math.max(-1, ...others.map(({ key }) => key)) + 1,
  isPlan: false,
  date: '',
  location: '',
  isEdited: true,
});

export const isVaccinationComplete = ({ date, isPlan, location }: VaccinationDraft) =>
  !!date && (isPlan || !!location.trim());

/** In whole years. In other than leap years, a birthday on 29 February counts from 1 March. */
export function ageOf(birthDate: string) {
  if (!birthDate) return 0;
  const today = now();
  const born = dayjs(birthDate);
  const isBeforeBirthday = today.format('MMDD') < born.format('MMDD');
  return today.year() - born.year() - Number(isBeforeBirthday);
}

/** The request body; undefined while the form is incomplete. */
export function bodyOf(draft: MemberDraft, userId?: string): FamilyMemberBody | undefined {
  const { name, nationalID, gender, birthplace, birthDate, relationship, residenceStatus } = draft;
  const isWritten = name.trim() && birthplace.trim() && birthDate && validateDigits(nationalID);
  if (!isWritten || !gender || !relationship || !residenceStatus) return undefined;
  if (!draft.vaccinations.every(isVaccinationComplete)) return undefined;
  return {
    userId,
    fullName: name,
    age: ageOf(birthDate),
    familyRelationship: relationship.code,
    familyRelationshipID: relationship.descriptionID,
    birthDate,
    birthPlace: birthplace,
    gender,
    nationalId: nationalID,
    residenceStatus: residenceStatus.code,
  };
}

export function vaccinationBodyOf(entry: VaccinationDraft): Omit<VaccinationInfo, 'id'> {
  const { id, isPlan, date, location, certificate = '' } = entry;
  if (!id && isPlan) return { vaccinationDate: date, isVaccinationPlan: true };
  const body = {
    vaccinationCertificate: certificate,
    vaccinationDate: date,
    vaccinationLocation: location,
  };
  return id ? { ...body, isVaccinationPlan: isPlan } : body;
}

export function isStoredAs(entry: VaccinationDraft) {
  const { vaccinationDate, ...told } = vaccinationBodyOf({ ...entry, id: undefined });
  return (stored: VaccinationInfo) =>
    stored.vaccinationDate?.startsWith(vaccinationDate) &&
    !!stored.isVaccinationPlan === entry.isPlan &&
    holds(stored, told);
}

/** The reply to a new vaccination may lack its id. This takes it from the member's record. */
export function withIds(entries: VaccinationDraft[], stored: VaccinationInfo[] = []) {
  const unclaimed = stored.filter(({ id }) => !entries.some((entry) => entry.id === id));
  return entries.map((entry) => {
    if (entry.id || entry.isEdited) return entry;
    const at = unclaimed.findIndex(isStoredAs(entry));
    return at < 0 ? entry : { ...entry, id: unclaimed.splice(at, 1)[0].id };
  });
}
