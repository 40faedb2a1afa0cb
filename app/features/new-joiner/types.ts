export interface ChecklistItem {
  id: string;
  title?: string;
  url?: string;
  checked: boolean;
  /** When the tick was saved. */
  answerTime?: string;
  /** When it was ticked since the checklist was loaded. */
  newCheckedDate?: string;
}

export interface ChecklistSection {
  id: string;
  title?: string;
  percentage?: number;
  description?: string;
  url?: string;
  checklist?: ChecklistItem[];
}

export interface Checklist {
  progress?: number;
  /** "COMPLETE" once HR has received it. */
  status?: string;
  isNewJoiner?: boolean;
  sections?: ChecklistSection[];
}

/** Always the whole checklist, including items that are not ticked. */
export interface ChecklistSubmission {
  checklist: Pick<ChecklistItem, 'id' | 'checked'>[];
}

export interface DirectLeader {
  Supervisor?: string;
}
