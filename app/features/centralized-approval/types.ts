interface Results<Item> {
  results?: Item[];
}

/** What waits in one kind of outside system. */
export interface ApprovalCategory {
  categoryLabel?: string;
  todos?: Results<{ entries?: Results<{ subjectId: string; subjectFullName?: string }> }>;
}

/** A request that waits for the user's decision. */
export interface ApprovalItem {
  subjectId: string;
  categoryLabel?: string;
  subjectType: string;
  subjectName?: string;
  /** Written in brackets. */
  subjectRequestDate?: string;
}
