export interface MemberCounts {
  submitMemberCount: number;
  notSubmitMemberCount: number;
  healthyMemberCount: number;
  unwellMemberCount: number;
}

export interface ConfigEntry {
  code: string;
  value: string;
}

export interface HealthTips {
  TipsEN?: string;
  TipsID?: string;
}

/** Office days of this month. */
export interface WfoReservationSummary {
  wfo?: number;
  wfoObligation?: number;
}

/** The lists of choices about an emergency, as the server calls them. */
export type EmergencyList = 'ERT_DISASTER' | 'ERT_CONDITION' | 'ERT_NEED';

export interface EmergencyReport {
  hasEmergency: boolean;
  /** Codes of the chosen entries. */
  disasterCode: string;
  conditionCode: string;
  needs: string[];
  /** Other needs, as typed by the user. */
  others: string;
  latitude: string;
  longitude: string;
}
