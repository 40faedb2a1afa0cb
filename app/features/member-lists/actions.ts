import { createAction } from '@reduxjs/toolkit';

import { createLoadAction } from '@/core/loading/loaded';

import type { MemberListEntry, MemberQuery, Reminded } from './types';

export const requestToGetSearchListMembers = createLoadAction<MemberListEntry[], MemberQuery>(
  'MEMBER_LISTS/REQUEST_TO_GET_SEARCH_LIST_MEMBERS',
);
/** The members who have not submitted anything today. */
export const requestToGetReminderListMembers = createLoadAction<MemberListEntry[], MemberQuery>(
  'MEMBER_LISTS/REQUEST_TO_GET_REMINDER_LIST_MEMBERS',
);

export const requestToSendReminders = createAction<{
  data: Reminded;
  callback: (isSent: boolean) => void;
}>('MEMBER_LISTS/REQUEST_TO_SEND_REMINDERS');
/** Calls back with the reminder text for this member, or with false if there is none. */
export const requestToGetWhatsappMessage = createAction<{
  userID: string;
  callback: (message: string | false) => void;
}>('MEMBER_LISTS/REQUEST_TO_GET_WHATSAPP_MESSAGE');
