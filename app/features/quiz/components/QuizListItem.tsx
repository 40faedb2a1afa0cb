/*
 * Shows a quiz as a card with its picture, name, a notice, a badge and a sign of what a tap opens.
 * One result of getQuizStatus decides all of these, so they cannot contradict each other. The tap
 * goes to openQuiz, which works out the status again at that moment.
 */
import type { Dayjs } from 'dayjs';
import { Image, StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { StatusBadge } from '@/components/text/StatusBadge';
import { Caption, Text } from '@/components/text/Typography';
import { Colors, Images } from '@/core/theme';
import { useTime } from '@/core/use-time';
import { useTexts, type Translate } from '@/i18n';

import { openQuiz } from '../open-quiz';
import { getQuizStatus, timeLeft } from '../quiz-status';
import type { QuizSummary } from '../types';
import { QuizPicture } from './QuizPicture';

export function QuizListItem({ quiz }: { quiz: QuizSummary }) {
  const t = useTexts();
  // The same moment serves the status and the time left in the badge, so both judge the end of the
  // quiz alike.
  const time = useTime('minute');
  const status = getQuizStatus(quiz, time);
  const { canViewLeaderboard, canViewDetails } = status;
  // If a quiz is both full and past its time, the notice names the quota. If it is neither, this
  // is false and no notice appears.
  const problem = status.hasQuotaExceeded
    ? t('quiz.quiz_list.quota_exceeded')
    : status.hasTimeExceeded && t('quiz.quiz_list.time_exceeded');
  // Both are false for a quiz that was given up but is still running with places left. Its card
  // then does not react to a tap.
  const canOpen = canViewLeaderboard || canViewDetails;
  return (
    <Card style={styles.card} onPress={canOpen ? () => openQuiz(quiz) : undefined}>
      <View>
        <QuizPicture imageID={quiz.imageID} style={styles.picture} />
        {status.hasPlayed && (
          <View style={styles.played}>
            <Image source={Images.icons.quiz.check} style={styles.check} />
          </View>
        )}
      </View>
      <View style={styles.texts}>
        <Caption weight="bold" numberOfLines={3}>
          {quiz.name}
        </Caption>
        {!!problem && <Text color={Colors.TEXT_RED_COLOR}>{problem}</Text>}
        {badgeOf({ ...quiz, ...status }, time, t)}
      </View>
      {canViewLeaderboard ? (
        <Image
          source={Images.icons.quiz.leaderboard}
          aria-label={t('quiz.leaderboard.title')}
          style={styles.leaderboard}
        />
      ) : (
        canViewDetails && (
          <Text weight="bold" align="center" style={styles.join}>
            {t('quiz.quiz_list.join_now')}
          </Text>
        )
      )}
    </Card>
  );
}

type Shown = QuizSummary & ReturnType<typeof getQuizStatus>;

/**
 * The first match wins, so the order matters: a quiz that has ended and was also played says that
 * it has ended.
 */
function badgeOf({ endTime, ...quiz }: Shown, time: Dayjs, t: Translate) {
  if (quiz.hasEnded) return <StatusBadge>{t('quiz.quiz_list.ended')}</StatusBadge>;
  if (quiz.hasGivenUp)
    return <StatusBadge meaning="bad">{t('quiz.quiz_list.gave_up')}</StatusBadge>;
  if (quiz.hasPlayed)
    return <StatusBadge meaning="good">{t('quiz.quiz_list.already_played')}</StatusBadge>;
  // Time is counted down only for a quiz with a real schedule that is not over yet. Otherwise this
  // is false, or undefined without a valid endTime, and React draws nothing for either.
  const left = !quiz.hasTimeExceeded && !quiz.isNonSchedule && timeLeft(endTime, t, time);
  return left && <StatusBadge meaning="waiting">{left}</StatusBadge>;
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 60, height: 60 },
  texts: { flex: 1, gap: 6 },
  played: {
    position: 'absolute',
    right: -6,
    bottom: -6,
    padding: 2,
    borderRadius: 12,
    backgroundColor: Colors.BACKGROUND_WHITE_COLOR,
  },
  check: { width: 20, height: 20 },
  leaderboard: { width: 24, height: 24, resizeMode: 'contain' },
  join: { maxWidth: 76, color: Colors.BACKGROUND_RAZZMATAZZ_COLOR },
});
