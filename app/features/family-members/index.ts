/*
 * Registers the feature: actions and route names directly, sagas and screens through a dynamic
 * import.
 */
import type { Feature } from '@/core/store/feature';

import * as actions from './actions';
import type { FamilyMembersRoutes } from './routes';

export const familyMembers: Feature<FamilyMembersRoutes> = {
  actions,
  screens: {
    FamilyMemberContainer: {},
    ProfileSettingsContainer: {},
    AddEditFamilyMemberContainer: {},
  },
  contents: () => import('./contents'),
};
