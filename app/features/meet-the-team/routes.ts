/*
 * Types the parameters of both screens and merges them into the app's `Routes`. `isOrganization`
 * decides whether `item` is a unit or a support team.
 */
import { navigateTo } from '@/core/navigation/navigation';

import type { OrganizationUnit, SupportTeam } from './types';

export interface MeetTheTeamRoutes {
  MeetTheTeamContainer: undefined;
  MemberListContainer:
    | { isOrganization: true; item: OrganizationUnit; isDivision?: boolean }
    | { isOrganization: false; item: SupportTeam };
}

declare module '@/core/navigation/navigation' {
  interface Routes extends MeetTheTeamRoutes {}
}

export const navigateToMemberList = navigateTo('MemberListContainer');
