/*
 * Builds the backend calls for listing members, sending reminders and reading the reminder text.
 * Each function takes the token first, and a flag picks between two paths, so the sagas can hand
 * the function to `request` with the remaining arguments.
 */
import { Api, type Envelope, type Token } from '@/core/backend/api';

import type { MemberListEntry, Reminder } from './types';

const ApiEndpoint = {
  GET_MEMBER_LIST: (isErt: boolean) => (isErt ? '/ert/health/emp' : '/ert/health/subordinat'),
  SEND_REMINDERS: (isErt: boolean) => (isErt ? '/ert/reminder' : '/ert/reminder/subordinat'),
  GET_WHATSAPP_MESSAGE: '/ert/template/Health-Reminder-sms',
  GET_WHATSAPP_MESSAGE_FOR_HA: '/ert/template/Hybrid-Assessment-Reminder-sms',
};

export const getEmployeeListApi = (token: Token, isErt: boolean, query: object) =>
  Api<Envelope<MemberListEntry[]>>(ApiEndpoint.GET_MEMBER_LIST(isErt), 'GET', token, { ...query });

export const sendRemindersApi = (token: Token, isErt: boolean, body: Reminder) =>
  Api<Envelope>(ApiEndpoint.SEND_REMINDERS(isErt), 'POST', token, null, body);

/**
 * An omitted `isCallTree` counts as false and requests the second template.
 */
export const getWhatsAppMessageApi = (
  token: Token,
  query: { targetID: string },
  isCallTree?: boolean,
) =>
  Api<Envelope<string>>(
    isCallTree ? ApiEndpoint.GET_WHATSAPP_MESSAGE : ApiEndpoint.GET_WHATSAPP_MESSAGE_FOR_HA,
    'GET',
    token,
    query,
  );
