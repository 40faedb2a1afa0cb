/*
 * Fetches one page of the user's forms, with the page number and size sent as the query.
 */
import { Api, type Envelope, type Token } from '@/core/backend/api';

import type { FormRecord } from './types';

const ApiEndpoint = { GET_FORMS_LIST: '/cms/form/myForm' };

export const requestForm = (token: Token, query: { pageNo: number; pageSize: number }) =>
  Api<Envelope<FormRecord[]>>(ApiEndpoint.GET_FORMS_LIST, 'GET', token, query);
