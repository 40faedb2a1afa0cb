import { StyleSheet, View } from 'react-native';

import { UserPhoto } from '@/components/pictures/UserPhoto';
import { RankCircle, winnerLook } from '@/components/text/RankCircle';
import { Caption, Text } from '@/components/text/Typography';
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
  const color = isWinner && winnerLook(rank).words;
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
        <Caption weight="bold" numberOfLines={2} style={[styles.name, color]}>
          {name}
        </Caption>
        <Fact
          label={t('quiz.leaderboard.points')}
          value={`${addThousandSeparators(totalPoint)} PTS`}
        />
        <Fact label={timeLabel} value={playTime(participant)} />
        {!!endTime && (
          <Fact label={t('quiz.leaderboard.finished_on')} value={finishedOn(endTime)} />
        )}
      </View>
    </View>
  );
}

/** On a narrow phone the value goes to the next line as a whole. */
export const Fact = ({ label, value }: { label: string; value: string | number }) => (
  <View style={styles.fact}>
    <Text style={styles.label}>{label}:</Text>
    <Text weight="bold">{value}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  place: { position: 'absolute', top: -6, left: -6 },
  texts: { flex: 1, gap: 3 },
  name: { color: Colors.PRIMARY_COLOR },
  fact: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 4 },
  label: { color: Colors.TEXT_ASH },
});
