import type { PickedFile } from '@/platform/files/types';

/** What is counted: kilometres, or how many times. */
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

/** A challenge with what the user has reached. */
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
  /** Those who have reached the same share a rank. */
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
  /** Kilometres, or how many times. */
  total: number;
  /** Metres beyond the kilometres of a distance. */
  subTotal?: number;
}

/** A photo that was chosen for a post. */
export interface PostPhoto {
  file: PickedFile;
  /** Known as soon as the photo has been uploaded. */
  imageId?: string;
}
