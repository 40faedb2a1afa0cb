/*
 * Shows the head of a ranking: the user's own result if there is one, then a title and a
 * description. Both decisions come from getQuizStatus, which reads them from the leaderboard
 * itself.
 */
import { StyleSheet, View } from 'react-native';

import { Caption, SubHeading } from '@/components/text/Typography';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import { getQuizStatus } from '../quiz-status';
import type { QuizLeaderboard } from '../types';
import { QuizResultCard } from './QuizResultCard';

/** The user's own result, and whether the ranking below is final. */
export function LeaderboardHead({ leaderboard }: { leaderboard: QuizLeaderboard }) {
  const t = useTexts();
  // hasPlayed needs myStatus 'ended', so a user who gave up gets the texts without the card.
  const { hasEnded, hasPlayed } = getQuizStatus(leaderboard);
  // The kind is part of both translation keys: status 'end' reads quiz.podium.title, while 'live'
  // reads quiz.leaderboard.title.
  const kind = hasEnded ? 'podium' : 'leaderboard';
  return (
    <View style={styles.head}>
      {hasPlayed && <QuizResultCard leaderboard={leaderboard} />}
      <View style={styles.texts}>
        <SubHeading
          role="heading"
          weight="bold"
          align="center"
          color={Colors.BACKGROUND_RAZZMATAZZ_COLOR}
        >
          {t(`quiz.${kind}.title`)}
        </SubHeading>
        <Caption align="center" color={Colors.PRIMARY_COLOR}>
          {t(`quiz.${kind}.description`)}
        </Caption>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { gap: 20 },
  texts: { gap: 4 },
});
