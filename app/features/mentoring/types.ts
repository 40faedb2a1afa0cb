export interface MentorSummary {
  id: string;
  /** Of their photo. */
  userId: string;
  name: string;
  expertises: string[];
  sessions: number;
}
