/** A member as the lists of a leader show them. */
export interface MemberListEntry {
  userID: string;
  name?: string;
  email?: string;
  mobilePhone?: string;
  division?: string;
  employeeID?: string;
  /** When they told how they are today. */
  submitTime?: string;
  /** What an unwell member suffers from. */
  diseases?: string[];
}

/** Whom a list is about: `soe` "PERMANENT" or "MR", `submit`, `condition` "GOOD" or "UNWELL", `division`, `workplace`. */
export type MemberFilter = Record<string, string | boolean>;

export interface MemberQuery {
  params: MemberFilter;
  /** What was searched for. */
  filter: string;
}

/** Everybody whom a list holds, on all its pages, or just these. */
export type Reminded = { everybodyIn: MemberQuery } | { users: string[] };

export interface Reminder {
  type: 'all' | 'selected';
  /** Whom to remind; empty for all. */
  users: string[];
  /** True for the emergency team, which may remind anybody. */
  adminRequest: boolean;
}
