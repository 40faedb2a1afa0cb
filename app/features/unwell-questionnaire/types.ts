export interface UnwellAnswer {
  /** The `ID`s of the chosen answers. */
  answers?: string[];
  questionID: string;
  /** An answer in the user's own words. */
  otherAnswer: string;
}

/** What the backend cancels for an unwell user. */
export interface Withdrawn {
  QrCodeCancelled?: boolean;
  reservationCancelled?: boolean;
}
