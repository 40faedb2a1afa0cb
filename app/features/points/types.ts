/** The user's result in the current session, or in the last one. */
export interface UserPoint {
  employeeName?: string;
  /** "live" while points can be won, then "over". */
  sessionStatus?: string;
  currentPoint?: number;
  currentLevel?: string;
  levelImageUrl?: string;
  /** The highest number of points in this level. */
  currentLevelMaxPoint?: number;
  nextLevel?: string;
  pointToNextLevel?: number;
  /** True when no level is above it. */
  maxLevel?: boolean;
}

interface RankedUser {
  userId: string;
  employeeName: string;
  currentPoint: number;
}

export interface RankedLevel {
  level: string;
  imageUrl?: string;
  /** Begins with the best. */
  rankDetails?: RankedUser[];
}

export interface PointLeaderboard {
  /** "YYYY-MM-DD" */
  endDate?: string;
  /** The backend spells it like this. */
  sesionStatus?: string;
  pointLevels?: RankedLevel[];
}

export interface PointLevel {
  level: string;
  imageUrl?: string;
  startPoint?: number;
  finishPoint?: number;
  description: string;
  reward: string;
}

export interface PointRule {
  /** What earns points. */
  rules: string;
  /** How many times a day it counts. */
  dailyActivity?: number;
  rewards?: number;
  /** Only rules in force are shown. */
  status?: boolean | number | string;
}

export interface PointTerms {
  pointLevels?: PointLevel[];
  rulesAndRewards?: PointRule[];
}

export interface PointEntry {
  id: string;
  /** What the points were given for. */
  type: string;
  point?: number;
  /** "YYYY-MM-DD" */
  createdAt: string;
}
