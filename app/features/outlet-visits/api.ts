import { Api, path, type Envelope, type Token } from '@/core/api';

import type { OutletDetail, Schedule } from './types';

const ApiEndpoint = {
  GET_SCHEDULE_ROVIA_DETAIL: (id: string) => path`/cms/ro-schedule/${id}`,
  GET_DETAIL_RETAIL_OUTLET: (id: string) => path`/cms/retail-outlet/${id}`,
};

export const requestGetScheduleDetail = (token: Token, id: string) =>
  Api<Envelope<Schedule>>(ApiEndpoint.GET_SCHEDULE_ROVIA_DETAIL(id), 'GET', token);

export const requestGetRoDetail = (token: Token, id: string) =>
  Api<Envelope<OutletDetail>>(ApiEndpoint.GET_DETAIL_RETAIL_OUTLET(id), 'GET', token);
