/*
 * Defines the actions by which screens load document request data and submit or delete requests.
 * Load actions are typed by their result and, where there is one, their query; the others carry a
 * callback for the outcome. The strings identify the actions, so no two may be the same.
 */
import { createAction } from '@reduxjs/toolkit';

import { createLoadAction } from '@/core/loading/loaded';

import type {
  BankRecord,
  CountryRecord,
  DocumentRequestType,
  LetterBody,
  LoanBody,
  LoanPurpose,
  MyDocumentRequest,
  RejectionReason,
  RequestStatus,
  VisaBody,
} from './types';

export const requestBankList = createLoadAction<BankRecord[]>('GET_BANK');
export const requestPurposeList = createLoadAction<LoanPurpose[]>('GET_PURPOSE');
export const requestCountriesList = createLoadAction<CountryRecord[]>('GET_COUNTRY');
export const requestTypeList = createLoadAction<DocumentRequestType[]>('GET_REQUEST_TYPE');
export const getMyRequestList = createLoadAction<MyDocumentRequest[], { status: RequestStatus }>(
  'GET_MY_REQUEST',
);
export const getRejectedReason = createLoadAction<RejectionReason, { id: string }>(
  'GET_REJECTED_REASONS',
);

export interface Submission<Body> {
  body: Body;
  /** Called when the backend has accepted the request. */
  callback: () => void;
}

/**
 * This and the next two share their names with functions in `./api`, so a module that uses both
 * needs a namespace or an alias.
 */
export const submitLetterStatement = createAction<Submission<LetterBody>>('POST_LETTER_STATEMENT');
export const submitLoanApp = createAction<Submission<LoanBody>>('POST_LOAN_APP');
export const submitVisaApp = createAction<Submission<VisaBody>>('POST_VISA_APP');

export const deletePendingRequestAction = createAction<{
  /**
   * The id of the request to delete.
   */
  id: string;
  /** Called with the backend's message when it refuses. */
  callback: (refusal?: string) => void;
}>('DELETE_PENDING_REQUEST');
