import { StyleSheet } from 'react-native';

import { Colors } from '@/core/theme';

import { SecondaryText } from './Typography';

interface Props {
  rank: number;
  /** The place that decides about the colour, where two people share a rank. */
  place?: number;
}

/** A place in a ranking. The first three stand out, each in a colour of its own. */
export const RankCircle = ({ rank, place = rank }: Props) => (
  <SecondaryText weight="bold" align="center" style={[styles.circle, winners[place - 1]?.circle]}>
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

/** What the names of the first three are written in. */
export const rankColor = (place = 0) => winners[place - 1]?.color;

const styles = StyleSheet.create({
  // Wide enough for three digits.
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
