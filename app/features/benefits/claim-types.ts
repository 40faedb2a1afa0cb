import type { FundEntitlement } from './types';

/** The categories as the backend names them. */
export type ClaimCategory = 'EDUCATION' | 'WELLNESS' | 'TRAVEL' | 'PENSION' | 'LEAVE';
/** The categories as the claim form names them. */
export type ClaimFormCategory = Exclude<ClaimCategory, 'LEAVE'> | 'LEAVES';
/** The categories whose claims have several lines, each with its receipt. */
export type ItemCategory = Exclude<ClaimCategory, 'PENSION' | 'LEAVE'>;

/** The claim of one category. */
export interface ClaimCategorySummary {
  category: ClaimCategory;
  amount?: number;
  /** "DRAFT", "SUBMITTED", "VERIFIED", "APPROVED" or "REJECTED". */
  status?: string;
  /** Days of additional leave. */
  noLeaves?: number;
}

/** All claims of the year, and the funds that are left. */
export interface ReimbursementRecord {
  /** Empty or "DRAFT" before it is sent; then "SUBMITTED", "VERIFIED", "APPROVED", "REJECTED" or "RESUBMISSION". */
  status?: string;
  entitlement?: FundEntitlement;
  spending?: { usageFund?: number; remainingFund?: number };
  /** They can be sent while their status is "DRAFT". */
  claims?: { status?: string; items?: ClaimCategorySummary[] };
}

/** One line of a claim. Pension and leave have a single line, with only an amount or a number of days. */
export interface ClaimItem {
  /** Missing until the line is saved. */
  id?: string | number;
  /** The `codeName` of a `ClaimRelationship`. */
  relationship?: string;
  name?: string;
  /** Digits while it is typed, a number when it is sent. */
  amount?: number | string;
  attachmentName?: string;
  attachmentId?: string;
  remarks?: string;
  noLeaves?: number;
}

/** The people a claim can be for. */
export interface ClaimRelationship {
  /** The position among the choices. */
  code: number;
  codeName: string;
  name?: string;
  /** Only relationships that have this are offered. */
  hasName?: boolean;
}

export interface ClaimRejectReason {
  reason?: string;
}

export interface ClaimAmountCheck {
  valid?: boolean;
}

/** The price of one more day of leave. */
export interface LeavePriceUnit {
  amount?: number;
}
