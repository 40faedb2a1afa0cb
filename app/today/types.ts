import type { Envelope } from '@/core/backend/api';
import type { Position } from '@/platform/geolocation/types';

/** What employees report each day. The server decides. */
export interface ErtType {
  /** True: employees report their health daily. False: only where they work from. */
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
  /** Whether the code at the office was scanned. */
  isScanned?: boolean;
  isSubmitted?: boolean;
}

/** The phone's last position; "0.0" if it was unknown. */
export type LocationData = { [Axis in keyof Position]?: number | '0.0' };

export interface WorkingStatusSubmission extends LocationData {
  status: WorkingStatusCode;
  /** Why the user is on leave; empty for any other status. */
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
  /** The message is missing if the backend could not check the code. */
  | { isError: true; message?: string };

export interface CovidTestInfo {
  /** Missing when no antigen test is on record. */
  validDate?: string;
}

export type MoodType = 'EXCITED' | 'ANGRY' | 'UNMOOD' | 'SAD';

export interface UserMoodSubmission {
  moodType: MoodType;
  submitType: 'ANONYMOUS' | 'NOT_ANONYMOUS';
  remark: string;
}

/** The `moodType` is missing as long as no mood is on record. */
export interface UserMood extends Partial<UserMoodSubmission> {
  submitDate?: string;
  /** Whether a mood has to be given before the daily status. */
  mandatory?: boolean;
  /** How the counsellor can be reached. */
  contactInformation?: { whatsapp?: string; phone?: string; email?: string };
}

export interface VaccineValidation {
  /** Whether the vaccine records of the family are complete enough for the daily status. */
  allowed?: boolean;
}
