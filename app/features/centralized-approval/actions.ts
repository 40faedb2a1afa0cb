/*
 * Defines how the screen asks for the open requests and sends a decision on one of them. The sagas
 * listen for these actions and hand each `body` to the API.
 */
import { createAction } from '@reduxjs/toolkit';

import { createLoadAction } from '@/core/loading/loaded';

import type { ApprovalItem } from './types';

export const getRequestCentralizedApproval = createLoadAction<ApprovalItem[]>(
  'CENTRALIZED_APPROVAL/REQUEST_CENTRALIZED_APPROVAL',
);

export interface Approval {
  /** The item's `subjectId`. */
  wfRequestId: string;
}

export interface Rejection extends Approval {
  comment: string;
}

interface Decision<Body> {
  body: Body;
  /**
   * Runs once the backend has accepted the decision, not after a refusal.
   */
  callback: () => void;
}

export const doApproveCentralizedApproval = createAction<Decision<Approval>>(
  'CENTRALIZED_APPROVAL/DO_APPROVE_CENTRALIZED_APPROVAL',
);
export const doRejectCentralizedApproval = createAction<Decision<Rejection>>(
  'CENTRALIZED_APPROVAL/DO_REJECT_CENTRALIZED_APPROVAL',
);
