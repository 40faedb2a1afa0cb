import { StyleSheet } from 'react-native';

import { Colors } from '@/core/theme';

import { SecondaryText } from './Typography';

interface Props {
  rank: number;
  /** The first three stand out, each in a colour of its own. */
  isWinner?: boolean;
  /** The place whose colour it has, where two of the same rank stand on two places. */
  place?: number;
}

/** A place in a ranking. */
export const RankCircle = ({ rank, isWinner, place = rank }: Props) => (
  <SecondaryText
    weight="bold"
    align="center"
    style={[styles.circle, isWinner && winnerLook(place).circle]}
  >
    {rank}
  </SecondaryText>
);

const look = (edge: string, color: string) => ({
  circle: { borderColor: edge, backgroundColor: color },
  color,
});

const winners = [
  look(Colors.KIVO_ORANGE_COLOR, Colors.TEXT_AMBER_COLOR),
  look(Colors.KIVO_FLAT_PINK_COLOR, Colors.BACKGROUND_RAZZMATAZZ_COLOR),
  look(Colors.KIVO_GREEN_COLOR, Colors.ICON_GREEN_COLOR),
];
const others = look(Colors.KIVO_DISABLE_COLOR, Colors.TEXT_ASH);

/** The colours of a place, counted from 1. */
export const winnerLook = (rank: number) => winners[rank - 1] ?? others;

const styles = StyleSheet.create({
  // Three figures have room.
  circle: {
    overflow: 'hidden',
    minWidth: 28,
    height: 28,
    paddingHorizontal: 3,
    borderRadius: 14,
    borderWidth: 2,
    lineHeight: 24,
    color: Colors.TEXT_WHITE_COLOR,
    borderColor: Colors.KIVO_DISABLE_COLOR,
    backgroundColor: Colors.TEXT_ASH,
  },
});
