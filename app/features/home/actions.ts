import { createAction } from '@reduxjs/toolkit';

import type { ChatContact } from './types';

export const requestDolphinToken = createAction('REQUEST_DOLPHIN_TOKEN');
export const saveDolphinToken = createAction<string>('SAVE_DOLPHIN_TOKEN');
/** After a talk with the chat bot. */
export const requestDolphinData = createAction('REQUEST_DOLPHIN_DATA');
export const saveDolphinData = createAction<ChatContact>('SAVE_DOLPHIN_DATA');
