/*
 * Holds the three backend calls for central approvals: one reads the open requests, the others
 * approve or reject one. The sagas run them through `request`, which supplies the token.
 */
import { Api, type Envelope, type Token } from '@/core/backend/api';

import type { Approval, Rejection } from './actions';
import type { ApprovalCategory } from './types';

const ApiEndpoint = {
  GET_CENTRALIZED_APPROVAL: '/centralize/getUserTimeoff',
  SUBMIT_APPROVAL_CENTRALIZED_APPROVAL: '/centralize/userApproved',
  SUBMIT_REJECT_CENTRALIZED_APPROVAL: '/centralize/userRejected',
};

/**
 * The reply is nested by category; `itemsOf` flattens it for the list.
 */
export const requestCentralizedApproval = (token: Token) =>
  Api<Envelope<ApprovalCategory[]>>(ApiEndpoint.GET_CENTRALIZED_APPROVAL, 'GET', token);

// The backend reads decisions from the query, not from a body.

export const submitApprovalCentralizedApproval = (token: Token, { wfRequestId }: Approval) =>
  Api<Envelope>(ApiEndpoint.SUBMIT_APPROVAL_CENTRALIZED_APPROVAL, 'POST', token, { wfRequestId });

/**
 * The comment goes out untrimmed, so spaces at its ends reach the backend.
 */
export const submitRejectCentralizedApproval = (
  token: Token,
  { wfRequestId, comment }: Rejection,
) =>
  Api<Envelope>(ApiEndpoint.SUBMIT_REJECT_CENTRALIZED_APPROVAL, 'POST', token, {
    wfRequestId,
    comment,
  });
