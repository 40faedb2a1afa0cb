/** A member as the lists of a leader show them. */
export interface MemberListEntry {
  userID: string;
  name?: string;
  email?: string;
  mobilePhone?: string;
  division?: string;
  employeeID?: string;
  /** When the member submitted today's health status. */
  submitTime?: string;
  /** What an unwell member suffers from. */
  diseases?: string[];
}

/** The filters of a list: `soe` "PERMANENT" or "MR", `submit`, `condition` "GOOD" or "UNWELL", `division`, `workplace`. */
export type MemberFilter = Record<string, string | boolean>;

export interface MemberQuery {
  params: MemberFilter;
  /** What was searched for. */
  filter: string;
}

/** Everybody in a list, on all its pages, or only these users. */
export type Reminded = { everybodyIn: MemberQuery } | { users: string[] };

export interface Reminder {
  type: 'all' | 'selected';
  /** Whom to remind; empty for all. */
  users: string[];
  /** True for the emergency team, which may remind anybody. */
  adminRequest: boolean;
}
