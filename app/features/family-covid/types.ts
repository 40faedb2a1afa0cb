import type { PickedFile } from '@/platform/files/types';
import type { AppValue } from '@/features/family-members/public';

export interface CovidRelationship {
  id: string;
  /** The name, which is the same in both languages. */
  title: string;
  seqNo: number;
  /** Whether the user types the relationship. */
  hasFreeText: boolean;
  /** Whether it is the user's own case: the form then also asks whom they met at the office. */
  hasTracingFeature: boolean;
}

/** The symptoms of one day. */
export interface DetailedCondition {
  id?: string;
  /** "YYYY-MM-DD" */
  dateSymptoms: string;
  /** In English, whatever the user's language is. */
  symptoms: { code: string; symptom: string }[];
}

export interface Contact {
  value1: string;
  value2?: string;
}

export interface SwabTest {
  /** The code of an `AppValue`. */
  swabTestType: string;
  /** "YYYY-MM-DD" */
  swabTestDate: string;
}

export interface FamilyCovidBody extends SwabTest {
  relationshipId: string;
  relationshipDetail: {
    id?: string;
    freeText?: string;
    /** "YYYY-MM-DD" */
    lastDateWFO?: string;
    contactTracing?: Contact[];
  };
  fullName: string;
  address: string;
  /** The code of an `AppValue`. */
  currentCondition: string;
  detailConditions: DetailedCondition[];
}

export interface FamilyCovidRecord extends FamilyCovidBody {
  id: string;
}

export interface Choices {
  relationships: CovidRelationship[];
  conditions: AppValue[];
  swabTypes: AppValue[];
}

/** The stored photo of a positive test. */
export interface SavedPhoto {
  /** Undefined when there is none. */
  address?: string;
}

/** A record that the backend has stored, while its photo is still missing. */
export interface Arrived {
  /** The id to which the photo is sent. */
  id: string;
  /** The record as it was sent. */
  data: string;
}

export interface Saving<Data> {
  /** The id of the case, unless it is new. */
  id?: string;
  data: Data;
  photo?: PickedFile;
  /** The record that was stored by an earlier try. */
  arrived?: Arrived;
  /** Called with `arrived` when only the photo has failed, and with the backend's message about it. */
  callback: (arrived?: Arrived, message?: string) => void;
  /** Called when the record itself was not stored. */
  onRefused: () => void;
}
