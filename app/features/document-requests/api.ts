/*
 * Describes the backend calls for document requests and the types of their replies. The calls take
 * the token first and hand `Api` a path and a method, followed by a query or a body where there is
 * one. `previewOf` is different: it sends nothing and just builds an address for a picture.
 */
import { Api, path, type Envelope, type Token } from '@/core/backend/api';
import { EnvConfig } from '@/core/settings';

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
  RequestType,
  VisaBody,
} from './types';

const ApiEndpoint = {
  GET_BANK_LIST: '/bank',
  GET_COUNTRY_LIST: '/country',
  GET_PURPOSE_LIST: '/doc/generate/request-purpose',
  GET_REQUEST_LIST: '/doc/generate/request-type',
  SUBMIT_LETTER_STATEMENT: '/doc/generate/letter-statement',
  SUBMIT_LOAN_APP: '/doc/generate/loan-app',
  SUBMIT_VISA_APP: '/doc/generate/visa-app',
  GET_GENERATE_MY_REQUEST: '/doc/generate/my-request',
  // A function, because the id stands in the middle of the path: '42' gives
  // `/doc/generate/my-request/42/reason`.
  GET_REJECTED_REASONS: (id: string) => path`/doc/generate/my-request/${id}/reason`,
  DELETE_PENDING_REQUEST: (id: string) => path`/doc/documentRm/${id}/deleted`,
  GET_IMAGE_DOCUMENT_REQUEST: '/doc/generate/request/preview',
};

/**
 * The query has a `limit` but no page number, so a caller can't ask for a second page through this
 * function.
 */
export const requestBankListAPI = (token: Token, query: { limit: number }) =>
  Api<Envelope<BankRecord[]>>(ApiEndpoint.GET_BANK_LIST, 'GET', token, query);

export const requestCountryListAPI = (token: Token, query: { limit: number }) =>
  Api<Envelope<CountryRecord[]>>(ApiEndpoint.GET_COUNTRY_LIST, 'GET', token, query);

export const requestPurposeListAPI = (token: Token) =>
  Api<Envelope<LoanPurpose[]>>(ApiEndpoint.GET_PURPOSE_LIST, 'GET', token);

/**
 * Differs from the type `RequestType` only in its first letter. This is the call that loads the
 * list of types.
 */
export const requestType = (token: Token) =>
  Api<Envelope<DocumentRequestType[]>>(ApiEndpoint.GET_REQUEST_LIST, 'GET', token);

/**
 * `null` fills the place of the query, since the body is the fifth argument. Without it the body
 * would be taken for the query.
 */
export const submitLetterStatement = (token: Token, body: LetterBody) =>
  Api<Envelope>(ApiEndpoint.SUBMIT_LETTER_STATEMENT, 'POST', token, null, body);

export const submitLoanApp = (token: Token, body: LoanBody) =>
  Api<Envelope>(ApiEndpoint.SUBMIT_LOAN_APP, 'POST', token, null, body);

export const submitVisaApp = (token: Token, body: VisaBody) =>
  Api<Envelope>(ApiEndpoint.SUBMIT_VISA_APP, 'POST', token, null, body);

/**
 * The status is part of the query, so each status is loaded by a request of its own.
 */
export const getMyRequestAPI = (token: Token, query: { order: ''; status: RequestStatus }) =>
  Api<Envelope<MyDocumentRequest[]>>(ApiEndpoint.GET_GENERATE_MY_REQUEST, 'GET', token, query);

/**
 * The reply holds a single reason, not a list.
 */
export const getRejectedReasonsAPI = (token: Token, id: string) =>
  Api<Envelope<RejectionReason>>(ApiEndpoint.GET_REJECTED_REASONS(id), 'GET', token);

export const deletePendingRequestAPI = (token: Token, id: string) =>
  Api<Envelope>(ApiEndpoint.DELETE_PENDING_REQUEST(id), 'DELETE', token);

/** A public picture, which needs no token. */
export const previewOf = (type: RequestType) =>
  `${EnvConfig.BASE_URL}${ApiEndpoint.GET_IMAGE_DOCUMENT_REQUEST}?requestType=${type}`;
