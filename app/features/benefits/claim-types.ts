import type { FundEntitlement } from './types';

/** The categories as the backend names them. */
export type ClaimCategory = 'EDUCATION' | 'WELLNESS' | 'TRAVEL' | 'PENSION' | 'LEAVE';
/** The categories as the claim form names them. */
export type ClaimFormCategory = Exclude<ClaimCategory, 'LEAVE'> | 'LEAVES';
/** What is claimed line by line, each with its receipt. */
export type ItemCategory = Exclude<ClaimCategory, 'PENSION' | 'LEAVE'>;

/** What has been claimed of one category. */
export interface ClaimCategorySummary {
  category: ClaimCategory;
  amount?: number;
  /** "DRAFT", "SUBMITTED", "VERIFIED", "APPROVED" or "REJECTED". */
  status?: string;
  /** Days of additional leave. */
  noLeaves?: number;
}

/** All claims of the year, and what is left for them. */
export interface ReimbursementRecord {
  /** Empty or "DRAFT" before it is sent; then "SUBMITTED", "VERIFIED", "APPROVED", "REJECTED" or "RESUBMISSION". */
  status?: string;
  entitlement?: FundEntitlement;
  spending?: { usageFund?: number; remainingFund?: number };
  /** While their status is "DRAFT", they may be sent. */
  claims?: { status?: string; items?: ClaimCategorySummary[] };
}

/** One line of a claim. Pension and leave have a single one, with nothing but their figure. */
export interface ClaimItem {
  /** Given by the backend when the line is saved. */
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

/** Whom a claim may be for. */
export interface ClaimRelationship {
  /** Gives the order of the choices. */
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

/** What one more day of leave costs. */
export interface LeavePriceUnit {
  amount?: number;
}
