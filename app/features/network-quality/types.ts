export interface NetworkComplaint {
  address: string;
  /** Empty, like the two below, when the user gave none. */
  alternativeMobileNumber: string;
  complaint: string;
  /** Both days are "YYYY-MM-DD". */
  fromDate: string;
  toDate: string;
  problemInformant: string;
  relationship: string;
}
