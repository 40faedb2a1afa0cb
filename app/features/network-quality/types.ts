export interface NetworkComplaint {
  address: string;
  /** This and the next two are empty if the user has entered nothing. */
  alternativeMobileNumber: string;
  complaint: string;
  /** Both days are "YYYY-MM-DD". */
  fromDate: string;
  toDate: string;
  problemInformant: string;
  relationship: string;
}
