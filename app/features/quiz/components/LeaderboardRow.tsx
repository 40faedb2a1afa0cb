import { StyleSheet, View } from 'react-native';

import { UserPhoto } from '@/components/pictures/UserPhoto';
import { FactLine } from '@/components/text/Facts';
import { RankCircle, winnerLook } from '@/components/text/RankCircle';
import { Caption } from '@/components/text/Typography';
import { addThousandSeparators } from '@/core/format';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import { finishedOn, playTime } from '../play-time';
import type { QuizParticipant } from '../types';

interface Props {
  participant: QuizParticipant;
  /** Counted from 1. */
  rank: number;
  /** One of the first three of a final ranking, with photo and colours. */
  isWinner?: boolean;
}

export function LeaderboardRow({ participant, rank, isWinner }: Props) {
  const t = useTexts();
  const { userId, name, totalPoint, endTime } = participant;
  const timeLabel = isWinner ? t('general.time') : t('quiz.leaderboard.time_duration');
  const color = isWinner ? winnerLook(rank).color : Colors.PRIMARY_COLOR;
  return (
    <View style={styles.row}>
      {isWinner ? (
        <View>
          <UserPhoto id={userId} name={name} size={60} />
          <View style={styles.place}>
            <RankCircle isWinner rank={rank} />
          </View>
        </View>
      ) : (
        <RankCircle rank={rank} />
      )}
      <View style={styles.texts}>
        <Caption weight="bold" numberOfLines={2} color={color}>
          {name}
        </Caption>
        <FactLine
          label={t('quiz.leaderboard.points')}
          value={`${addThousandSeparators(totalPoint)} PTS`}
        />
        <FactLine label={timeLabel} value={playTime(participant)} />
        {!!endTime && (
          <FactLine label={t('quiz.leaderboard.finished_on')} value={finishedOn(endTime)} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  place: { position: 'absolute', top: -6, left: -6 },
  texts: { flex: 1, gap: 3 },
});
