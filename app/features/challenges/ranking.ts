import type { ChallengeLeaderboardEntry } from './types';

export type RankingRow =
  { winners: ChallengeLeaderboardEntry[] } | { entry: ChallengeLeaderboardEntry; rank: number };

/** A final ranking begins with the podium, which is one row. */
export function rankingOf(entries: ChallengeLeaderboardEntry[], isFinal: boolean): RankingRow[] {
  const rows: RankingRow[] = entries.map((entry, at) => ({ entry, rank: at + 1 }));
  if (!isFinal || entries.length === 0) return rows;
  return [{ winners: entries.slice(0, 3) }, ...rows.slice(3)];
}
