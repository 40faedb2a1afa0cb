import type { PickedFile } from '@/platform/files/types';
import type { AppValue } from '@/features/family-members/public';

export interface CovidRelationship {
  id: string;
  /** The name, which is the same in both languages. */
  title: string;
  seqNo: number;
  /** Whether the user describes the relationship in their own words. */
  hasFreeText: boolean;
  /** Whether it is the user's own case: whom they met at the office is asked, too. */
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

/** What the backend has of the photo of a positive test. */
export interface SavedPhoto {
  /** Undefined when there is none. */
  address?: string;
}

/** What the backend has already got of a record that is followed by its photo. */
export interface Arrived {
  /** Where the photo belongs. */
  id: string;
  /** The record as it was sent. */
  data: string;
}

export interface Saving<Data> {
  /** The id of the case, unless it is new. */
  id?: string;
  data: Data;
  photo?: PickedFile;
  /** What has arrived with the attempt before. */
  arrived?: Arrived;
  /** Called with what has arrived when the photo has not, and the backend's own words about it. */
  callback: (arrived?: Arrived, message?: string) => void;
  /** Called when the record itself has not arrived. */
  onRefused: () => void;
}
