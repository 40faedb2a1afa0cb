import type { Feature } from '@/core/feature';

import * as actions from './actions';
import { familyMembersReducer } from './reducer';
import type { FamilyMembersRoutes } from './routes';

export const familyMembers: Feature<FamilyMembersRoutes> = {
  actions,
  reducers: { familyMembersReducer },
  screens: {
    FamilyMemberContainer: {},
    ProfileSettingsContainer: {},
    AddEditFamilyMemberContainer: {},
  },
  contents: () => import('./contents'),
};
