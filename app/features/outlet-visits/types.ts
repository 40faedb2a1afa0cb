export interface OutletDetail {
  id: string;
  roName: string;
}

/** One visit to a retail outlet. */
export interface Schedule {
  id: string;
  roID: string;
  /** Added by the app: the outlet as it stands now. */
  roDetail?: OutletDetail;
}
