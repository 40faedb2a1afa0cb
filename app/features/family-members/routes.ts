import { navigateTo } from '@/core/navigation';

import type { ListedCovidCase, ListedFamilyMember } from './types';

export interface FamilyMembersRoutes {
  FamilyMemberContainer: undefined;
  ProfileSettingsContainer: undefined;
  /** Without parameters it adds somebody. */
  AddEditFamilyMemberContainer: { userData: Pick<ListedFamilyMember, 'ID'> } | undefined;
}

export interface FamilyCovidRoutes {
  /** Without parameters it adds a case. */
  FamilyCovidInformation: { familyCovidInformation: Pick<ListedCovidCase, 'id'> } | undefined;
}

declare module '@/core/navigation' {
  interface Routes extends FamilyMembersRoutes, FamilyCovidRoutes {}
}

export const navigateToFamilyMemberContainer = navigateTo('FamilyMemberContainer');
export const navigateToProfileSettings = navigateTo('ProfileSettingsContainer');
export const navigateToAddEditFamilyMember = navigateTo('AddEditFamilyMemberContainer');
export const navigateToFamilyCovidInformation = navigateTo('FamilyCovidInformation');
