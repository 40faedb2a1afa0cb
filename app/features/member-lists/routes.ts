import type { MemberFilter } from './types';

interface MemberList {
  navigationTitle: string;
  paramsData: MemberFilter;
}

interface ReminderList extends MemberList {
  /** The screen that asks. */
  page?: string;
}

export interface MemberListsRoutes {
  SearchMembersList: MemberList & { pageTitle?: string };
  /** Shows the members in two tabs, by how they are employed. */
  SearchMembersTabs: MemberList;
  RemindMembersList: ReminderList;
  RemindMembersTabs: ReminderList;
}

declare module '@/core/navigation/navigation' {
  interface Routes extends MemberListsRoutes {}
}
