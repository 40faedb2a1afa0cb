import { createAction } from '@reduxjs/toolkit';

export const requestLastFamilyUpdate = createAction('FAMILY_MEMBER/GET_LAST_FAMILY_UPDATE');
export const saveLastFamilyUpdate = createAction<string>('FAMILY_MEMBER/SAVE_LAST_FAMILY_UPDATE');
