import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/core/theme';

import { UserPhoto } from '../pictures/UserPhoto';
import { RankCircle, rankColor } from '../text/RankCircle';
import { Caption, Text } from '../text/Typography';

interface Props {
  id?: string;
  name?: string;
  /** Below the name: texts such as a title or a department, or components. */
  lines?: ReactNode[];
  /** 'large' for the person that a card is about, 'none' for a long ranking. */
  photo?: 'small' | 'large' | 'none';
  /** Their place in a ranking, of which the first three stand out. */
  rank?: number;
  /** The place that decides about the colours, where two people share a rank. */
  place?: number;
  /** Stand at the end of the row: buttons, a checkbox, a badge. */
  children?: ReactNode;
}

/** A colleague among others, inside a card or a list with lines. */
export function PersonRow({ id, name, lines = [], photo = 'small', children, ...props }: Props) {
  const { rank, place = rank } = props;
  const isLarge = photo === 'large';
  const circle = !!rank && <RankCircle rank={rank} place={place} />;
  return (
    <View style={styles.row}>
      {photo === 'none' ? (
        circle
      ) : (
        <View>
          <UserPhoto id={id} name={name} square={isLarge} size={isLarge ? 60 : undefined} />
          <View style={[styles.rank, isLarge && styles.nearer]}>{circle}</View>
        </View>
      )}
      <View style={styles.texts}>
        <Caption weight="bold" numberOfLines={2} color={rankColor(place)}>
          {name}
        </Caption>
        {lines.map((line, at) =>
          typeof line === 'string'
            ? !!line && (
                <Text key={at} numberOfLines={2} color={Colors.TEXT_ASH}>
                  {line}
                </Text>
              )
            : line,
        )}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  // The photo, or the letters in its place, stay in sight.
  rank: { position: 'absolute', top: -10, left: -12 },
  nearer: { top: -8, left: -8 },
  texts: { flex: 1, gap: 2 },
});
