/** Today's counts of members. */
export interface MemberCounts {
  memberSize?: number;
  submit?: number;
  notSubmit?: number;
  healthy?: number;
  unwell?: number;
}

/** Counts by type of employment. */
export interface CountsByContract {
  permanent: MemberCounts;
  mr: MemberCounts;
}

export interface ContractSummary extends MemberCounts {
  soe: 'PERMANENT' | 'MR';
}

export interface GroupHeadSummary extends CountsByContract {
  headID: string;
  headName?: string;
  /** The name of the division. */
  name: string;
}

/** Figures by the name of their series. */
export type SeriesData = Record<string, number[]>;

export interface UnwellMovement {
  Data?: SeriesData;
}

export interface WeeklyHealth extends UnwellMovement {
  startDate?: string;
  endDate?: string;
}

export type PieData = Record<string, number>;
