import { navigateTo } from '@/core/navigation';

export interface FamilyMembersRoutes {
  FamilyMemberContainer: undefined;
  ProfileSettingsContainer: undefined;
}

declare module '@/core/navigation' {
  interface Routes extends FamilyMembersRoutes {}
}

export const navigateToFamilyMemberContainer = navigateTo('FamilyMemberContainer');
export const navigateToProfileSettings = navigateTo('ProfileSettingsContainer');
