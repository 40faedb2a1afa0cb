/*
 * Shows the signed-in user's points, playing time, rank and moment of finishing. The person comes
 * from the session in the store, the figures from the leaderboard's own fields for this user. The
 * list of ranked participants is not searched, so the card does not depend on the user being in
 * it.
 */
import { StyleSheet, View } from 'react-native';

import { PersonRow } from '@/components/lists/PersonRow';
import { FactLine } from '@/components/text/Facts';
import { Caption, Text, Title } from '@/components/text/Typography';
import { tokenObject } from '@/core/session/app-selectors';
import { useSelector } from '@/core/store/state';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import { finishedOn, playTime } from '../play-time';
import type { QuizLeaderboard } from '../types';

/** The user's own result. */
export function QuizResultCard({ leaderboard }: { leaderboard: QuizLeaderboard }) {
  const t = useTexts();
  const { id = '', name = 'N/A' } = useSelector(tokenObject);
  // Missing points read "0 PTS". A rank that is missing or 0 leaves out its line, and a missing
  // end leaves out the white box below.
  const { myTotalPoint, myRank, myStartTime, myEndTime, myExpiredTime } = leaderboard;
  // Gives the fields the names that playTime reads. A start at 10:00:00, an end at 10:12:00 and an
  // expiry at 10:10:00 give "00:10:00", because the limit caps the time.
  const time = playTime({ startTime: myStartTime, endTime: myEndTime, expiredTime: myExpiredTime });
  return (
    <View style={styles.card}>
      <Title role="heading" weight="bold" align="center" color={Colors.TEXT_RED_COLOR}>
        {t('quiz.leaderboard.your_result')}
      </Title>
      <PersonRow
        id={id}
        name={name}
        photo="large"
        lines={[
          <FactLine
            key="points"
            label={t('quiz.leaderboard.your_points')}
            value={`${myTotalPoint ?? 0} PTS`}
          />,
          <FactLine key="time" label={t('general.time')} value={time} />,
          !!myRank && <FactLine key="rank" label={t('quiz.rank')} value={myRank} />,
        ]}
      />
      {!!myEndTime && (
        <View style={styles.finished}>
          <Text align="center" color={Colors.TEXT_ASH}>
            {t('quiz.leaderboard.finished_on')}
          </Text>
          <Caption weight="bold" align="center" color={Colors.PRIMARY_COLOR}>
            {finishedOn(myEndTime)}
          </Caption>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: 16,
    borderRadius: 24,
    backgroundColor: Colors.CARD_BORDER_COLOR,
  },
  finished: {
    gap: 2,
    padding: 12,
    borderRadius: 16,
    backgroundColor: Colors.BACKGROUND_WHITE_COLOR,
  },
});
