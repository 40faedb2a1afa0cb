/*
 * Draws the winners as one framed block under a common heading, each on a card of its own with a
 * `ChallengeLeaderboardRow`. The place is the position in the array, while the rank comes from the
 * entry and may repeat when users are level.
 */
import { StyleSheet, View } from 'react-native';

import { Title } from '@/components/text/Typography';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import type { ChallengeLeaderboardEntry, ChallengeType } from '../types';
import { ChallengeLeaderboardRow } from './ChallengeLeaderboardRow';

interface Props {
  /**
   * Must be sorted with the best first, since the order gives the places 1, 2 and 3. User ids must
   * be unique because they are the React keys.
   */
  winners: ChallengeLeaderboardEntry[];
  type?: ChallengeType;
}

/** The first three, or fewer. */
export function ChallengePodium({ winners, type }: Props) {
  const t = useTexts();
  const count = winners.length;
  // One winner gets the singular text; two or three get the other, with the count filled in.
  // `rankingOf` makes no podium from an empty ranking.
  const title = count === 1 ? 'top_winner_single' : 'top_winners_new';
  return (
    <View style={styles.podium}>
      <Title role="heading" weight="bold" align="center" style={styles.title}>
        {t(`challenge.podium.${title}`, { value: count })}
      </Title>
      {winners.map(({ userId, userName, rank, totalPoint, totalDuration }, at) => (
        <View key={userId} style={styles.winner}>
          <ChallengeLeaderboardRow
            {...{ userId, type, rank }}
            place={at + 1}
            name={userName}
            total={totalPoint}
            time={totalDuration}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  podium: {
    gap: 12,
    marginHorizontal: 5,
    padding: 16,
    borderRadius: 24,
    borderWidth: 3,
    borderColor: Colors.KIVO_PINK_COLOR,
    backgroundColor: Colors.BACKGROUND_RAZZMATAZZ_COLOR,
  },
  title: { color: Colors.TEXT_WHITE_COLOR },
  winner: { padding: 16, borderRadius: 16, backgroundColor: Colors.BACKGROUND_WHITE_COLOR },
});
