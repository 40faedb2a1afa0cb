import { navigateTo } from '@/core/navigation';

import type { ListedFamilyMember } from './types';

export interface FamilyMembersRoutes {
  FamilyMemberContainer: undefined;
  ProfileSettingsContainer: undefined;
  /** Without parameters it adds somebody. */
  AddEditFamilyMemberContainer: { userData: Pick<ListedFamilyMember, 'ID'> } | undefined;
}

declare module '@/core/navigation' {
  interface Routes extends FamilyMembersRoutes {}
}

export const navigateToAddEditFamilyMember = navigateTo('AddEditFamilyMemberContainer');
