/*
 * Frames the winners of a quiz under a heading, with a LeaderboardRow in its winner form for each.
 * The array must arrive sorted with the best first, because the rank is just the position plus
 * one: index 0 becomes rank 1. Nothing is sorted or cut here, so the caller decides how many there
 * are.
 */
import { StyleSheet, View } from 'react-native';

import { Title } from '@/components/text/Typography';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import type { QuizParticipant } from '../types';
import { LeaderboardRow } from './LeaderboardRow';

/** The first three, or fewer. */
export function PodiumList({ winners }: { winners: QuizParticipant[] }) {
  const t = useTexts();
  return (
    <View style={styles.podium}>
      <Title role="heading" weight="bold" align="center" style={styles.title}>
        {t('quiz.podium.top_winners')}
      </Title>
      {winners.map((winner, at) => (
        <View key={winner.userId} style={styles.winner}>
          <LeaderboardRow isWinner participant={winner} rank={at + 1} />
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
  winner: { padding: 12, borderRadius: 16, backgroundColor: Colors.BACKGROUND_WHITE_COLOR },
});
