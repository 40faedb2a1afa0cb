import type { MemberFilter } from './types';

interface MemberList {
  navigationTitle: string;
  paramsData: MemberFilter;
}

interface ReminderList extends MemberList {
  /** The screen that opened the list. */
  page?: string;
}

export interface MemberListsRoutes {
  SearchMembersList: MemberList & { pageTitle?: string };
  /** Shows the members in two tabs, one for each kind of contract. */
  SearchMembersTabs: MemberList;
  RemindMembersList: ReminderList;
  RemindMembersTabs: ReminderList;
}

declare module '@/core/navigation/navigation' {
  interface Routes extends MemberListsRoutes {}
}
