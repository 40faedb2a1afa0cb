export interface UserPoint {
  /** "live" while points can be won. */
  sessionStatus?: string;
  currentPoint?: number;
  levelImageUrl?: string;
}
