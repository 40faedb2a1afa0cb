import { createAction } from '@reduxjs/toolkit';

import type { Schedule } from './types';

export const getScheduleRODetail = createAction<{
  id: string;
  /** Loads the outlet, too. */
  roID?: string;
  callback?: () => void;
}>('ROVIA/REQUEST_GET_SCHEDULE_DETAIL');
export const setScheduleDetail = createAction<Schedule>('ROVIA/SET_SCHEDULE_DETAIL');
