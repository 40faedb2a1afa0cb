/** A region, city, district or sub-district. */
export interface Place {
  ID: string;
  name: string;
}

export interface Outlet {
  id: string;
  roName: string;
  ownerName?: string;
  ownerNumber?: string;
  address?: string;
}

export interface OutletDetail extends Outlet {
  territorySalesName?: string;
  territorySalesNumber?: string;
  roRegionName?: string;
  roCityName?: string;
  roDistrictName?: string;
  roSubDistrictName?: string;
  /** Decimal degrees. */
  latitude?: string | number;
  longitude?: string | number;
  /** "YYYY-MM-DD", the first day on which it may be visited. */
  nextAvailableDate?: string;
}

/** One visit to a retail outlet, as the list shows it. */
export interface ListedSchedule {
  id: string;
  roID: string;
  /** Begins with "YYYY-MM-DD"; a time may follow. */
  scheduleDate?: string;
  /** "fulfilled", "overdue", "canceled", or a word that is shown as it comes. */
  status?: string;
  roName?: string;
  roCityName?: string;
}

export interface Schedule extends ListedSchedule {
  /** Whether the survey on the outlet has been filled in, and at least one of a customer. */
  roFeedbackStatus?: boolean | number;
  customerFeedbackStatus?: boolean | number;
  /** Added by the app: the outlet as it stands now. */
  roDetail?: OutletDetail;
}

/** Called with the reason if the visit was refused, and without one after success. */
export type ScheduleResult = (refusal?: string) => void;
