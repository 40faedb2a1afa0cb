export interface BeaconCheckIn {
  deviceId: string;
  major: number;
  minor: number;
  status: 'WFO';
}

export interface SeenAt {
  building?: string;
  floor?: string;
}

export interface Office {
  id: string;
  name: string;
}

export interface Floor {
  id: string;
  /** The name of a floor is usually its number. */
  floorName: string;
  /** Free places on the day that was asked for. */
  remainSlot?: number;
  /** Extra places that need the leader's approval. */
  remainBuffer?: number;
}

export type ReservationStatus =
  | 'APPROVED'
  | 'NEEDAPPROVAL'
  | 'REJECTED'
  /** Confirmed too late. */
  | 'TIMEOUT';

/** One day of one employee at the office. All days are "YYYY-MM-DD". */
export interface Reservation {
  id: string;
  date: string;
  status: ReservationStatus;
  /** False while the day is only picked on the calendar. */
  confirmed?: boolean;
  buildingId: string;
  buildingName: string;
  floorId: string;
  floorName: string;
  /** The employee who has reserved the day. */
  userId: string;
  name: string;
  /** When the leader decided, as "YYYY-MM-DD HH:mm:ss.SSSSSS Z". */
  approvedDatetime?: string;
}

export interface ReservationGroup {
  /** A day of the month, or the day, that the reservations have in common. */
  groupDate: string;
  reservations?: Reservation[];
}

export interface ReservationConfig {
  /** Whether several days are reserved at once, and the building's places count in place of the floor's. */
  buildingTotalCapacity?: boolean;
}

export interface Whitelist {
  /** Whether the user may come without a reservation. */
  optionalReservation?: boolean;
}

export interface ReservationLimits {
  weeklyLimitExceed?: boolean;
  /** The most days in a week. */
  weeklyReservationLimit: number;
  /** The fewest days in a month. */
  monthlyReservationLimit: number;
}

/** Where the user usually sits. */
export interface UserDefaultFloor {
  buildingId?: string;
  buildingName?: string;
  floorId?: string;
  floorName?: string;
}

export interface OfficeDateCapacity {
  date: string;
  overCapacity?: boolean;
}

/** What the leader still has to decide, and what is decided. */
export type LeaderTab = 'NEEDAPPROVAL' | 'APPROVED|REJECTED';

export interface ReservationQuery {
  confirmed?: boolean;
  startDate?: string;
  endDate?: string;
}

/** How a confirmation went. */
export type ResultsType =
  | 'ALL_APPROVED'
  | 'ALL_NEED_APPROVAL'
  | 'ALL_TIMEOUT'
  | 'APPROVED_TIMEOUT'
  | 'NEED_APPROVAL_TIMEOUT';
