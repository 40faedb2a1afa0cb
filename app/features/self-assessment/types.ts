/** What the backend calls the days that it assesses. */
export type AssessmentDay = 'today' | 'tomorrow';

/** The server's verdict on one day. */
export interface SelfAssessmentData {
  ID?: string;
  /** "Cation": allowed, with conditions. */
  assessmentStatus?: 'Allowed' | 'Cation' | 'Not Allowed';
  /** "PENDING" until an allowed user has chosen the transport. */
  responseStatus?: 'COMPLETE' | 'PENDING';
  requestedDate?: string;
  transportationID?: string;
  transportationAllowed?: boolean;
  carSchedule?: ShuttleReservation;
  /** Says why the assessment was refused when it was sent. */
  errorCode?: number;
}

export interface TransportationMode {
  ID: string;
  nameEN: string;
  nameID: string;
  /** Whether users who come this way may work at the office. */
  allowed?: boolean;
}

export interface ShuttleRoute {
  ID: string;
  name: string;
}

/** A seat in the company's car. */
export interface ShuttleReservation {
  ID: string;
  /** "YYYY-MM-DD", perhaps with a time. */
  reserveDate?: string;
  /** "HH:mm:ss" */
  departTime?: string;
  returnTime?: string;
  /** Whether the car takes the user to the office, and by `dropOff` back home. */
  pickUp?: boolean;
  dropOff?: boolean;
  routeName?: string;
  totalFee?: number;
  pickupCancelable?: boolean;
  dropOffCancelable?: boolean;
}

export interface ShuttleWish {
  routeID: string;
  pickUp: boolean;
  dropOff: boolean;
}

export interface ShuttleRefusal {
  errorCode?: number;
  /** The latest hour to order at. */
  timeLimitEnd?: string;
}
