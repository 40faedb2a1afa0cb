/*
 * Declares the feature's routes with their parameters, merges them into the navigation module's
 * `Routes` and derives from them the function that opens the member form.
 */
import { navigateTo } from '@/core/navigation/navigation';

import type { ListedFamilyMember } from './types';

export interface FamilyMembersRoutes {
  FamilyMemberContainer: undefined;
  ProfileSettingsContainer: undefined;
  /** Without parameters it adds a new member. */
  AddEditFamilyMemberContainer: { userData: Pick<ListedFamilyMember, 'ID'> } | undefined;
}

declare module '@/core/navigation/navigation' {
  interface Routes extends FamilyMembersRoutes {}
}

export const navigateToAddEditFamilyMember = navigateTo('AddEditFamilyMemberContainer');
