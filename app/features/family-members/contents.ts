/*
 * Bundles the feature's sagas and its three screens into one object. Each screen is a function
 * returning its component, under the same name as its route, so the keys must match
 * `FamilyMembersRoutes`.
 */
import type { Contents } from '@/core/store/feature';

import type { FamilyMembersRoutes } from './routes';
import { familyMemberSagas } from './sagas';
import AddEditFamilyMemberContainer from './screens/AddEditFamilyMemberContainer';
import FamilyMemberContainer from './screens/FamilyMemberContainer';
import ProfileSettingsContainer from './screens/ProfileSettingsContainer';

const contents: Contents<FamilyMembersRoutes> = {
  workers: familyMemberSagas,
  screens: {
    FamilyMemberContainer: () => FamilyMemberContainer,
    ProfileSettingsContainer: () => ProfileSettingsContainer,
    AddEditFamilyMemberContainer: () => AddEditFamilyMemberContainer,
  },
};

export default contents;
