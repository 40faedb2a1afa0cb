/*
 * Wraps the checklist endpoints. Both posts take the same body but differ in effect: one saves
 * progress and can be repeated, the other hands the checklist to HR and ends it.
 */
import { Api, path, type Envelope, type Token } from '@/core/backend/api';

import type { Checklist, ChecklistSubmission, DirectLeader } from './types';

const ApiEndpoint = {
  ALL_CHECKLIST: '/checklist/mychecklist',
  CHECKLIST_USER_DATA: (id: string) => path`/checklist/user/${id}`,
  SAVE_CHECKLIST_PROGRESS: '/checklist/answer',
  SEND_CHECKLIST_TO_HR: '/checklist/submit',
};

export const getChecklistDataApi = (token: Token) =>
  Api<Envelope<Checklist>>(ApiEndpoint.ALL_CHECKLIST, 'GET', token);

/**
 * The id is that of the person whose leader is wanted, not the leader's own.
 */
export const getChecklistUserDataApi = (token: Token, id: string) =>
  Api<Envelope<DirectLeader>>(ApiEndpoint.CHECKLIST_USER_DATA(id), 'GET', token);

export const postChecklistProgressApi = (token: Token, body: ChecklistSubmission) =>
  Api<Envelope>(ApiEndpoint.SAVE_CHECKLIST_PROGRESS, 'POST', token, null, body);

export const postChecklistToHrApi = (token: Token, body: ChecklistSubmission) =>
  Api<Envelope>(ApiEndpoint.SEND_CHECKLIST_TO_HR, 'POST', token, null, body);
