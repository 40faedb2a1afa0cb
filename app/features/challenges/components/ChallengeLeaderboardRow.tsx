import { StyleSheet, View } from 'react-native';

import { UserPhoto } from '@/components/pictures/UserPhoto';
import { FactLine } from '@/components/text/Facts';
import { RankCircle, winnerLook } from '@/components/text/RankCircle';
import { Caption } from '@/components/text/Typography';
import { addThousandSeparators } from '@/core/format';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import type { ChallengeType } from '../types';

interface Props {
  userId: string;
  name: string;
  type?: ChallengeType;
  total?: number;
  /** "01:25:00" */
  time?: string;
  rank?: number;
  /** The place on the podium, counted from 1: two of the same rank stand on two places. */
  place?: number;
}

export function ChallengeLeaderboardRow({ userId, name, type, rank, place, ...reached }: Props) {
  const { total, time = '00:00:00' } = reached;
  const t = useTexts();
  const isDistance = type === 'distance';
  return (
    <View style={styles.row}>
      <View>
        <UserPhoto square id={userId} name={name} size={60} />
        {!!rank && (
          <View style={styles.rank}>
            <RankCircle isWinner rank={rank} place={place} />
          </View>
        )}
      </View>
      <View style={styles.texts}>
        <Caption
          weight="bold"
          numberOfLines={2}
          color={place ? winnerLook(place).color : Colors.PRIMARY_COLOR}
        >
          {name}
        </Caption>
        <FactLine
          label={t(isDistance ? 'challenge.total_distance' : 'challenge.total_amount')}
          value={`${addThousandSeparators(total)} ${isDistance ? 'Km' : 'Times'}`}
        />
        <FactLine label={t('challenge.total_time')} value={time} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  rank: { position: 'absolute', top: -8, left: -8 },
  texts: { flex: 1, gap: 3 },
});
