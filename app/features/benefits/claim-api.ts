/*
 * Defines the requests behind the claim sagas: each function pairs an endpoint with an HTTP method
 * and passes the token to `Api`, or to `formDataApi` for attachments. No state is kept and no
 * failure is handled here. Several operations share a path and differ only in their method, so the
 * method matters as much as the endpoint; `postAllClaimAPI`, for one, posts to the path that
 * `getBenovaReimbursementAPI` reads.
 */
import { Api, formDataApi, path, type Envelope, type Token } from '@/core/backend/api';

import type {
  ClaimAmountCheck,
  ClaimCategory,
  ClaimItem,
  ClaimRejectReason,
  ClaimRelationship,
  ItemCategory,
  LeavePriceUnit,
  ReimbursementRecord,
} from './claim-types';
import type { FundEntitlement } from './types';

const ApiEndpoint = {
  GET_BENOVA_REIMBURSEMENT: '/benova/my-reimbursement',
  GET_INITIAL_ENTITLEMENT: '/benova/my-entitle',
  GET_BENOVA_RELATIONSHIP: '/benova/relationship',
  SUBMIT_BENOVA_ATTACHMENT: '/benova/attachment',
  // `path` is a template tag, so it receives the inserted values apart from the fixed text.
  DELETE_BENOVA_ATTACHMENT: (id: string) => path`/benova/attachment/${id}`,
  /** Only checks the amount, despite its name. */
  POST_BENOVA_CLAIMS: '/benova/check-claim-amount',
  // `ItemCategory` keeps pension and leave out at compile time; they are sent to their own
  // endpoints below.
  SUBMIT_BENOVA_CLAIMS: (type: ItemCategory) => path`/benova/my-claim/${type}`,
  // Expects the backend's spelling "LEAVE"; the form's "LEAVES" does not type-check.
  GET_BENOVA_CLAIMS_DETAILS: (category: ClaimCategory) => path`/benova/my-claim/${category}`,
  DELETE_BENOVA_CLAIMS: (category: ClaimCategory) => path`/benova/my-claim/${category}`,
  // The trailing id limits the deletion to one line. The same path without it stands for the claim
  // of the whole category.
  DELETE_BENOVA_CLAIMS_DETAILS: (category: ItemCategory, id: string | number) =>
    path`/benova/my-claim/${category}/${id}`,
  GET_BENOVA_CLAIMS_REJECT_REASON: (category: ClaimCategory) =>
    path`/benova/my-claim/${category}/reason`,
  POST_BENOVA_PENSION: '/benova/my-pension',
  POST_BENOVA_ADDITIONAL_LEAVES: '/benova/my-leaves',
  GET_BENOVA_PRICE_CLAIMS: '/benova/my-price-unit',
};

export const getBenovaReimbursementAPI = (token: Token) =>
  Api<Envelope<ReimbursementRecord>>(ApiEndpoint.GET_BENOVA_REIMBURSEMENT, 'GET', token);

/**
 * The saga stores this answer as `initial` beside the current reimbursement.
 */
export const getInitialEntitlementAPI = (token: Token) =>
  Api<Envelope<FundEntitlement>>(ApiEndpoint.GET_INITIAL_ENTITLEMENT, 'GET', token);

/** Sends all claims of the year for approval. */
export const postAllClaimAPI = (token: Token) =>
  Api<Envelope>(ApiEndpoint.GET_BENOVA_REIMBURSEMENT, 'POST', token);

export const getRelationshipClaims = (token: Token) =>
  Api<Envelope<ClaimRelationship[]>>(ApiEndpoint.GET_BENOVA_RELATIONSHIP, 'GET', token);

/** Returns the id of the stored file. */
export const postUploadAttachment = (token: Token, formData: FormData) =>
  formDataApi<string>(ApiEndpoint.SUBMIT_BENOVA_ATTACHMENT, 'POST', token, formData);

/**
 * Goes through `formDataApi` like the upload, although it sends no form.
 */
export const deleteUploadAttachment = (token: Token, id: string) =>
  formDataApi(ApiEndpoint.DELETE_BENOVA_ATTACHMENT(id), 'DELETE', token);

/** `category` is in title case, such as "Education"; a new claim for leave is "LEAVE". */
export const postClaimCheckAPI = (token: Token, body: { category: string; amount: number }) =>
  Api<Envelope<ClaimAmountCheck>>(ApiEndpoint.POST_BENOVA_CLAIMS, 'POST', token, null, body);

/**
 * Sends the lines of a category together. New lines may still lack an `id`.
 */
export const postSubmitClaims = (token: Token, type: ItemCategory, body: ClaimItem[]) =>
  Api<Envelope>(ApiEndpoint.SUBMIT_BENOVA_CLAIMS(type), 'POST', token, null, body);

/**
 * Besides loading lines, the sagas use this to compare a submission with what is stored and to
 * find out whether a line was deleted.
 */
export const getDetailClaimsAPI = (token: Token, category: ClaimCategory) =>
  Api<Envelope<ClaimItem[]>>(ApiEndpoint.GET_BENOVA_CLAIMS_DETAILS(category), 'GET', token);

export const deleteClaimsAPI = (token: Token, category: ClaimCategory) =>
  Api<Envelope>(ApiEndpoint.DELETE_BENOVA_CLAIMS(category), 'DELETE', token);

export const deleteClaimDetailsAPI = (token: Token, category: ItemCategory, id: string | number) =>
  Api<Envelope>(ApiEndpoint.DELETE_BENOVA_CLAIMS_DETAILS(category, id), 'DELETE', token);

export const getRejectReasonClaimsAPI = (token: Token, category: ClaimCategory) =>
  Api<Envelope<ClaimRejectReason>>(
    ApiEndpoint.GET_BENOVA_CLAIMS_REJECT_REASON(category),
    'GET',
    token,
  );

export const postSubmitPensionAPI = (token: Token, body: { amount: number }) =>
  Api<Envelope>(ApiEndpoint.POST_BENOVA_PENSION, 'POST', token, null, body);

/**
 * `leaves` is a number of days, not a price; `getLeaveClaimPriceAPI` reads the price of a day.
 */
export const postSubmitAdditionalLeaveAPI = (token: Token, body: { leaves: number }) =>
  Api<Envelope>(ApiEndpoint.POST_BENOVA_ADDITIONAL_LEAVES, 'POST', token, null, body);

export const getLeaveClaimPriceAPI = (token: Token) =>
  Api<Envelope<LeavePriceUnit>>(ApiEndpoint.GET_BENOVA_PRICE_CLAIMS, 'GET', token);
