import type { PickedFile } from '@/platform/files/types';

/** Counts kilometres, or the number of times. */
export type ChallengeType = 'distance' | 'amount';

export interface Challenge {
  id: string;
  title: string;
  /** The address of its picture. */
  banner?: string;
  status?: 'live' | 'over';
  /** The user takes part. */
  joined?: boolean;
  quotaStatus?: 'AVAILABLE' | 'NON QUOTA CHALLENGE' | 'FULL';
  remainingDays?: number;
  /** Its length in days. */
  challengeDuration?: number;
  startDate?: string;
  endDate?: string;
  type?: ChallengeType;
}

/** A challenge with the user's results. */
export interface ChallengeDetails extends Challenge {
  description?: string;
  total?: number;
  /** "01:25:00" */
  totalDuration?: string;
  myRank?: number;
}

export interface ChallengePost {
  id: string;
  imageUrl?: string;
  description: string;
  createAt: string;
  total?: number;
  location?: string;
  duration?: string;
}

export interface ChallengeLeaderboardEntry {
  userId: string;
  userName: string;
  /** Users with the same result share a rank. */
  rank: number;
  totalPoint?: number;
  totalDuration?: string;
}

export interface NewPost {
  description: string;
  /** "9:05:00" */
  duration: string;
  imageId: string;
  location: string;
  /** Kilometres, or the number of times. */
  total: number;
  /** Metres beyond the kilometres of a distance. */
  subTotal?: number;
}

/** A photo that was chosen for a post. */
export interface PostPhoto {
  file: PickedFile;
  /** Missing until the photo has been uploaded. */
  imageId?: string;
}
