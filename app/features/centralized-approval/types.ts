interface Results<Item> {
  results?: Item[];
}

/** The open requests of one kind of external system. */
export interface ApprovalCategory {
  categoryLabel?: string;
  todos?: Results<{ entries?: Results<{ subjectId: string; subjectFullName?: string }> }>;
}

export interface ApprovalItem {
  subjectId: string;
  categoryLabel?: string;
  subjectType: string;
  subjectName?: string;
  /** Written in brackets. */
  subjectRequestDate?: string;
}
