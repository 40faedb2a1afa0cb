/*
 * Answers the load action with a request for the page it names, at ten forms a page.
 */
import { request } from '@/core/backend/request';
import { loader } from '@/core/loading/loader';

import { requestFormsList } from './actions';
import { requestForm } from './api';

const requestFormsListSaga = loader(requestFormsList, {
  isPaged: true,
  run: ({ pageNo }) => request(requestForm, { pageNo, pageSize: 10 }),
});

export const formSagas = [requestFormsListSaga];
