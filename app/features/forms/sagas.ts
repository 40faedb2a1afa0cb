import { loader } from '@/core/loader';
import { request } from '@/core/request';

import { requestFormsList } from './actions';
import { requestForm } from './api';

const requestFormsListSaga = loader(requestFormsList, {
  isPaged: true,
  run: ({ pageNo }) => request(requestForm, { pageNo, pageSize: 10 }),
});

export const formSagas = [requestFormsListSaga];
