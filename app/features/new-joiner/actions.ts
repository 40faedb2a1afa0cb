import { createAction } from '@reduxjs/toolkit';

import { createLoadAction } from '@/core/loading/loaded';

import type { Checklist, ChecklistSubmission, DirectLeader } from './types';

export const requestChecklistData = createLoadAction<Checklist>(
  'NEW_JOINER/REQUEST_CHECKLIST_DATA',
);
/** The leader of the person with that id. */
export const requestUserData = createLoadAction<DirectLeader, { id: string }>(
  'NEW_JOINER/REQUEST_CHECKLIST_USER_DATA',
);

interface Sending {
  data: ChecklistSubmission;
  callback: () => void;
}

export const requestSaveProgress = createAction<Sending>(
  'NEW_JOINER/REQUEST_SAVE_CHECKLIST_PROGRESS',
);
/** Ends the checklist: nothing can be changed any more. */
export const requestSendToHr = createAction<Sending>('NEW_JOINER/REQUEST_SEND_CHECKLIST_TO_HR');
