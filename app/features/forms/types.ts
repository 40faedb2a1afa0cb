export interface FormRecord {
  title: string;
  /** The last day on which it can be filled in. */
  dueDate?: string;
  /** "COMPLETED" once the user has sent it. */
  status?: string;
  url: string;
}
