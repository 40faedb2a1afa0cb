/** The user in the session that runs, or was the last. */
export interface UserPoint {
  employeeName?: string;
  /** "live" while points can be won, then "over". */
  sessionStatus?: string;
  currentPoint?: number;
  currentLevel?: string;
  levelImageUrl?: string;
  /** The most points that the level has room for. */
  currentLevelMaxPoint?: number;
  nextLevel?: string;
  pointToNextLevel?: number;
  /** There is none above. */
  maxLevel?: boolean;
}

export interface RankedUser {
  userId: string;
  employeeName: string;
  currentPoint: number;
}

export interface RankedLevel {
  level: string;
  imageUrl?: string;
  /** The best first. */
  rankDetails?: RankedUser[];
}

export interface PointLeaderboard {
  /** "YYYY-MM-DD" */
  endDate?: string;
  /** As the backend spells it. */
  sesionStatus?: string;
  pointLevels?: RankedLevel[];
}

export interface PointLevel {
  level: string;
  imageUrl?: string;
  startPoint: number;
  finishPoint: number;
  description: string;
  reward: string;
}

export interface PointRule {
  /** What earns points. */
  rules: string;
  /** How many times a day. */
  dailyActivity: number;
  rewards: number;
  /** Only those in force are shown. */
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
  point: number;
  /** "YYYY-MM-DD" */
  createdAt: string;
}
