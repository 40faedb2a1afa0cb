/*
 * Draws a title with a white card below it for each winner, in the order given, and leaves the
 * content of the cards to the function passed as `children`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/core/theme';

import { Title } from '../text/Typography';

interface Props<Winner> {
  title: string;
  /** The first three, or fewer. */
  winners: Winner[];
  /**
   * The place is the position in `winners` counted from 1, so the array must come sorted, best
   * first. Two winners with equal scores still get different places.
   */
  children: (winner: Winner, place: number) => ReactNode;
}

/** The best of a leaderboard, each on a card of its own. */
export const Podium = <Winner extends { userId: string }>({
  title,
  winners,
  children,
}: Props<Winner>) => (
  <View style={styles.podium}>
    <Title role="heading" weight="bold" align="center" color={Colors.TEXT_WHITE_COLOR}>
      {title}
    </Title>
    {winners.map((winner, at) => (
      <View key={winner.userId} style={styles.winner}>
        {children(winner, at + 1)}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  podium: {
    gap: 12,
    padding: 16,
    borderRadius: 24,
    borderWidth: 3,
    borderColor: Colors.KIVO_PINK_COLOR,
    backgroundColor: Colors.BACKGROUND_RAZZMATAZZ_COLOR,
  },
  winner: { padding: 16, borderRadius: 16, backgroundColor: Colors.BACKGROUND_WHITE_COLOR },
});
