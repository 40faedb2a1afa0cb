import { Api, path, type Token } from '@/core/api';
import { EnvConfig } from '@/core/settings';

import { withoutSurveyMark } from './chat-contact';
import type { ChatContact } from './types';

/** Of the chat vendor, who speaks without envelopes. */
const ApiEndpoint = {
  AUTH_URL: '/dolphin/apiv1/graph/auth',
  CONTACTS: '/dolphin/apiv1/graph/contacts',
  UPDATE_CONTACT: (id: string) => path`/dolphin/apiv1/graph/contacts/update/${id}`,
};
const { THREE_DOLPHINES } = EnvConfig;

export const requestDolphinToken = (body: { username: string; password: string }) =>
  Api<{ token?: string }>(ApiEndpoint.AUTH_URL, 'POST', null, null, body, THREE_DOLPHINES);

export const requestDolphinContacts = (
  dolphinToken: Token,
  { firstName, lastName, phone }: { firstName: string; lastName: string; phone: string },
) => {
  const query = { start: 0, lastName, phone, count: 10, firstName };
  return Api<{ data?: ChatContact[] }>(
    ApiEndpoint.CONTACTS,
    'GET',
    dolphinToken,
    query,
    null,
    THREE_DOLPHINES,
  );
};

export const clearSurveyMark = (dolphinToken: Token, contact: ChatContact) =>
  Api<unknown>(
    ApiEndpoint.UPDATE_CONTACT(contact.id),
    'PUT',
    dolphinToken,
    null,
    withoutSurveyMark(contact),
    THREE_DOLPHINES,
  );
