import type { Envelope } from '@/core/backend/api';

/** One entry of the backend's lists of choices. What goes back is its code. */
export interface AppValue {
  code: string;
  descriptionEN: string;
  descriptionID: string;
  /** Where the entry stands among the others. */
  orderNo?: number;
  /** The same as `orderNo`, so spelled in the list of places to work from. */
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

/** What is told of a family member, apart from the vaccinations. */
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
  /** True while the vaccination is still to come: it has a date only. */
  isVaccinationPlan?: boolean;
}

export interface FamilyMemberRecord extends Omit<FamilyMemberBody, 'userId'> {
  ID: string;
  vaccinationInfos?: VaccinationInfo[];
}

/** Where the user works from at home, and whom to call in an emergency. */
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
  /** The place in the user's own words, when it is none of the list. */
  others: string;
  contactName: string;
  contactPhone: string;
  contactRelationCode: string;
  contactRelationNameEN: string;
  contactRelationNameID: string;
}

/** Somebody of the family who has, or had, COVID-19. */
export interface ListedCovidCase {
  id: string;
  fullName: string;
  relationship: string;
  symptoms: string;
}

/** Called with false and the backend's own words, if it gave any, when it was refused. */
export type Outcome = (isDone: boolean, message?: Envelope['message']) => void;
