import type { Envelope } from '@/core/backend/api';

/** An entry of the backend's lists of choices. Only its code is sent back. */
export interface AppValue {
  code: string;
  descriptionEN: string;
  descriptionID: string;
  /** The position in the list. */
  orderNo?: number;
  /** `orderNo`, as the backend spells it in the list of places to work from. */
  oderNo?: number;
}

export interface ResidenceStatus {
  code: string;
  /** The name, which is the same in both languages. */
  status: string;
}

export interface ListedFamilyMember {
  ID: string;
  fullName: string;
  age: number;
  /** The code of an `AppValue`. */
  familyRelationship: string;
  nationalId: string;
}

export type Gender = 'M' | 'F';

/** The data of a family member, without the vaccinations. */
export interface FamilyMemberBody extends Omit<ListedFamilyMember, 'ID'> {
  userId?: string;
  familyRelationshipID: string;
  /** "YYYY-MM-DD" */
  birthDate: string;
  birthPlace: string;
  gender: Gender;
  residenceStatus: string;
}

export interface VaccinationInfo {
  id: string;
  /** The id of its picture, or empty. */
  vaccinationCertificate?: string;
  /** "YYYY-MM-DD" */
  vaccinationDate: string;
  vaccinationLocation?: string;
  /** True for a planned vaccination, which only has a date. */
  isVaccinationPlan?: boolean;
}

export interface FamilyMemberRecord extends Omit<
  FamilyMemberBody,
  'userId' | 'familyRelationshipID'
> {
  ID: string;
  vaccinationInfos?: VaccinationInfo[];
}

/** The place where the user works from home, and an emergency contact. */
export interface WFHLocationDetails {
  address: string;
  provinceID: string;
  provinceName: string;
  cityID: string;
  cityName: string;
  districtID: string;
  districtName: string;
  subDistrictID: string;
  locationCode: string;
  locationNameEN: string;
  locationNameID: string;
  /** The place as typed by the user, if it is not in the list. */
  others: string;
  contactName: string;
  contactPhone: string;
  contactRelationCode: string;
  contactRelationNameEN: string;
  contactRelationNameID: string;
}

/** A member of the family who has, or had, COVID-19. */
export interface ListedCovidCase {
  id: string;
  fullName: string;
  relationship: string;
  symptoms: string;
}

/** `message` is the backend's, if it sent one. */
export type Outcome = (isDone: boolean, message?: Envelope['message']) => void;
