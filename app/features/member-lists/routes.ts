import { navigateTo } from '@/core/navigation';

interface MemberList {
  navigationTitle: string;
  pageTitle?: string;
  /** The screen that asks. */
  page?: string;
  /** Filters of the search, for example `{ condition: 'UNWELL' }`. */
  paramsData: Record<string, string | boolean>;
}

export interface MemberListsRoutes {
  SearchMembersList: MemberList;
  RemindMembersList: MemberList;
}

declare module '@/core/navigation' {
  interface Routes extends MemberListsRoutes {}
}

export const navigateToSearchMembersList = navigateTo('SearchMembersList');
export const navigateToRemindMembersList = navigateTo('RemindMembersList');
