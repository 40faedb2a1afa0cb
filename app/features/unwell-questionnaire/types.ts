export interface UnwellAnswer {
  /** The `ID`s of the chosen ones. */
  answers?: string[];
  questionID: string;
  /** In the user's own words. */
  otherAnswer: string;
}

/** What the server withdraws from who is unwell. */
export interface Withdrawn {
  QrCodeCancelled?: boolean;
  reservationCancelled?: boolean;
}
