/*
 * Describes the replies behind the report cards and lists. Most fields are optional, so the code
 * that shows them has to cope with their absence.
 */
import type { Envelope } from '@/core/backend/api';

/** Days are "YYYY-MM-DD". */
export interface WorkingStatusSummary {
  Declared?: number;
  Undeclared?: number;
  startdate?: string;
  enddate?: string;
}

export interface Declaration {
  submitTime: string;
  healthStatus?: string;
  workplace?: string;
  /** The user has only reported where they work, not their health. */
  hybridAssessment?: boolean;
  reason?: string;
  assesmentAllowed?: boolean;
  /**
   * False and absent differ: false adds "qr_not_scanned" to the status line of a leave, and absent
   * adds nothing.
   */
  qrScanned?: boolean;
  division?: string;
}

export interface UndeclaredDay {
  date: string;
  category?: string;
}

/**
 * The totals stand beside the list of days in the envelope, not inside its data.
 */
export interface TimeSummary extends Envelope<UndeclaredDay[]> {
  employeeShiftType?: 'NON_SHIFT' | 'SHIFT';
  fromDate?: string;
  toDate?: string;
  declaredDates?: number;
  notDeclaredDates?: number;
  totalHours?: number;
}

/**
 * Here too the counts belong to the envelope itself, so the saga passes on the whole reply.
 */
export interface EventSummary extends Envelope {
  startDate?: string;
  endDate?: string;
  joined?: number;
  notJoined?: number;
  total?: number;
}

export interface CompanyEvent {
  event: string;
  date: string;
}

export interface ComingMember {
  name: string;
  position?: string;
  department?: string;
}
