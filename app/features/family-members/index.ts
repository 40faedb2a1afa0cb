import type { Feature } from '@/core/feature';

import * as actions from './actions';
import { familyMembersReducer } from './reducer';

export const familyMembers: Feature = {
  actions,
  reducers: { familyMembersReducer },
  contents: () => import('./contents'),
};
