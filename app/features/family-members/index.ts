import type { Feature } from '@/core/feature';

import { familyMembersReducer } from './reducer';
import { familyMemberSagas } from './sagas';

export const familyMembers: Feature = {
  reducers: { familyMembersReducer },
  workers: () => familyMemberSagas,
};
