import type { PickedFile } from '@/platform/files/types';
import type { AppValue } from '@/features/family-members/public';

export interface CovidRelationship {
  id: string;
  /** The same in both languages. */
  title: string;
  seqNo: number;
  /** The user describes it in their own words. */
  hasFreeText: boolean;
  /** The user's own case: whom they met at the office is asked, too. */
  hasTracingFeature: boolean;
}

/** What was felt on one day. */
export interface DetailedCondition {
  id?: string;
  /** "YYYY-MM-DD" */
  dateSymptoms: string;
  /** Named in English, whatever the user reads. */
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

export interface StoredCase {
  record: FamilyCovidRecord;
  /** The address of the photo of the positive test. */
  photo?: string;
}

/** What the backend has already got of a record that is followed by its photo. */
export interface Arrived {
  /** Where the photo belongs. */
  id: string;
  /** As it was sent. */
  data: string;
}

export interface Saving<Data> {
  /** Of the case, unless it is new. */
  id?: string;
  data: Data;
  photo?: PickedFile;
  /** From the attempt before. */
  arrived?: Arrived;
  /** Called with what has arrived when the photo has not, and the backend's own words about it. */
  callback: (arrived?: Arrived, message?: string) => void;
  /** Called when the record itself has not arrived. */
  onRefused: () => void;
}
