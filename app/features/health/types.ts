import type { Envelope } from '@/core/api';
import type { Position } from '@/platform/geolocation/types';

/** How the company follows its people's days. The server chooses. */
export interface ErtType {
  /** True: everybody tells daily how they are. False: only where they work from. */
  healthAssessment: boolean;
}

/** One choice of a list that the server keeps. */
export interface AppValue {
  code: string;
  descriptionEN: string;
  descriptionID: string;
  /** Address of a picture. */
  icon?: string;
}

export interface DailyHealth {
  healthStatus?: 'GOOD' | 'UNWELL';
  /** Today's office access was withdrawn with this answer, and the reserved office day too. */
  QrCodeCancelled?: boolean;
  reservationCancelled?: boolean;
}

export interface DailyHealthSubmission {
  healthStatus: 'GOOD' | 'UNWELL';
  /** The code of a working place. */
  workplace: string;
  latitude?: string;
  longitude?: string;
}

export type WorkingStatusCode =
  'WFH' | 'WFO' | 'WFRO' | 'MOBILE' | 'LEAVE' | 'SICK' | 'OTHER' | 'HOLIDAY';

/** Empty on a day without a status. */
export interface WorkingStatus {
  status?: WorkingStatusCode;
  /** "YYYY-MM-DD" */
  validDate?: string;
  /** The code at the office was scanned. */
  isScanned?: boolean;
  isSubmitted?: boolean;
}

/** Where the phone was when it last looked; "0.0" where it could not tell. */
export type LocationData = { [Axis in keyof Position]?: number | '0.0' };

export interface WorkingStatusSubmission extends LocationData {
  status: WorkingStatusCode;
  /** Of a leave; empty for the others. */
  reason: string;
}

export type WorkingStatusChange = { callBack: () => void } & (
  ({ method: 'POST' } & WorkingStatusSubmission) | { method: 'DELETE' }
);

export interface QRScanSubmission {
  /** The first part of the scanned text. */
  qrCode: string;
  status?: WorkingStatusCode;
  /** "YYYY-MM-DD HH:mm:ss" */
  date: string;
  latitude: string;
  longitude: string;
}

/** `dataScan` is the reply, which alone says whether the code was accepted. */
export type ScanOutcome =
  | { isError: false; dataScan: Envelope<{ qrScanned?: boolean }> }
  /** Without a message when the backend could not look at the code. */
  | { isError: true; message?: string };

export interface MemberCounts {
  submitMemberCount: number;
  notSubmitMemberCount: number;
  healthyMemberCount: number;
  unwellMemberCount: number;
}

export interface ConfigEntry {
  code: string;
  value: string;
}

export interface HealthTips {
  TipsEN?: string;
  TipsID?: string;
}

export interface CovidTestInfo {
  /** There when an antigen test is on record. */
  validDate?: string;
}

export type MoodType = 'EXCITED' | 'ANGRY' | 'UNMOOD' | 'SAD';

export interface UserMoodSubmission {
  moodType: MoodType;
  submitType: 'ANONYMOUS' | 'NOT_ANONYMOUS';
  remark: string;
}

/** Without a `moodType` as long as none is on record. */
export interface UserMood extends Partial<UserMoodSubmission> {
  submitDate?: string;
  /** A mood has to be given before the daily status. */
  mandatory?: boolean;
  /** How the counsellor can be reached. */
  contactInformation?: { whatsapp?: string; phone?: string; email?: string };
}

export interface VaccineValidation {
  /** The vaccine records of the family are complete enough for the daily status. */
  allowed?: boolean;
}

/** Office days of this month. */
export interface WfoReservationSummary {
  wfo?: number;
  wfoObligation?: number;
}

/** The lists of choices about an emergency, with the field that holds each. */
export const EMERGENCY = {
  ERT_DISASTER: 'emergencyTypes',
  ERT_CONDITION: 'helpResponses',
  ERT_NEED: 'needsList',
} as const;

export type EmergencyList = keyof typeof EMERGENCY;

export interface EmergencyReport {
  hasEmergency: boolean;
  /** Codes of the chosen entries. */
  disasterCode: string;
  conditionCode: string;
  needs: string[];
  /** What is needed in the user's own words. */
  others: string;
  latitude: string;
  longitude: string;
}

export interface OfficeBeacon {
  deviceId: string;
  major: number;
  minor: number;
  status?: unknown;
}
