/*
 * Defines the action that asks for the user's forms.
 */
import { createLoadAction } from '@/core/loading/loaded';

import type { FormRecord } from './types';

export const requestFormsList = createLoadAction<FormRecord[]>('FORM/REQUEST_FORMS_LIST');
