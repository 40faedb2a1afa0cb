import { createAction } from '@reduxjs/toolkit';

import { createLoadAction } from '@/core/loading/loaded';
import type { Upload } from '@/platform/files/types';

import type {
  ClaimCategory,
  ClaimItem,
  ClaimRejectReason,
  ClaimRelationship,
  ItemCategory,
  LeavePriceUnit,
  ReimbursementRecord,
} from './claim-types';
import type { FundEntitlement } from './types';

export interface Reimbursement extends ReimbursementRecord {
  /** Set for users who have not joined the programme: they have no other fields. A link can lead them here. */
  isNotRegistered?: true;
  /** The entitlement before anything was claimed. */
  initial?: FundEntitlement;
}

export const getBenovaReimbursement = createLoadAction<Reimbursement>('GET_BENOVA_REIMBURSEMENT');
export const getClaimDetails = createLoadAction<ClaimItem[], { id: ClaimCategory }>(
  'BENOVA/CLAIMS_DETAILS',
);
export const getRejectReason = createLoadAction<ClaimRejectReason, { id: ClaimCategory }>(
  'BENOVA/GET_BENOVA_REJECT_REASON',
);
export const getRelationshipClaims = createLoadAction<ClaimRelationship[]>(
  'BENOVA/GET_BENOVA_RELATIONSHIP',
);
export const getLeaveClaimPrice = createLoadAction<LeavePriceUnit>('GET_PRICE_LEAVE_CLAIM');

export const uploadAttachmentClaims = createAction<{
  file: Upload;
  /** Receives the id of the stored file. */
  callback: (id: string) => void;
}>('BENOVA/UPLOAD_ATTACHMENT_CLAIMS');
export const deleteAttachmentClaims = createAction<{ id: string }>(
  'BENOVA/DELETE_ATTACHMENT_CLAIMS',
);

/** No `errorCode` means success. */
export interface ClaimAnswer {
  errorCode?: number;
  /** The server's own words. */
  message?: string;
}

type ClaimCallback = (answer: ClaimAnswer) => void;

export const postClaimCheck = createAction<{
  category: string;
  amount: number;
  callback: ClaimCallback;
}>('BENOVA/GET_BENOVA_CLAIMS_CHECK');
export const submitBenovaClaims = createAction<{
  type: ItemCategory;
  formData: ClaimItem[];
  /** Receipts that the form no longer holds. */
  removedAttachments: string[];
  callback: ClaimCallback;
}>('BENOVA/POST_BENOVA_CLAIMS');
export const postPension = createAction<{
  formData: { amount: number };
  callback: ClaimCallback;
}>('BENOVA/SUBMIT_PENSION');
export const postAdditionalLeave = createAction<{
  formData: { leaves: number };
  callback: ClaimCallback;
}>('BENOVA/SUBMIT_ADDITIONAL_LEAVE');

export const deleteClaims = createAction<{ id: ClaimCategory; callback: () => void }>(
  'BENOVA/DELETE_CLAIMS',
);
export const deleteClaimDetails = createAction<{
  category: ItemCategory;
  id: string | number;
  callback: () => void;
}>('BENOVA/DELETE_CLAIMS_DETAILS');
/** Sends all claims of the year. The callback receives the reason when they are refused. */
export const postAllClaim = createAction<{
  callback: (answer: { isSuccess: boolean; message?: string }) => void;
}>('BENOVA/ALL_CLAIMS_FORM');
