import { StyleSheet, View } from 'react-native';

import { Colors } from '@/core/theme';

import { SecondaryText } from './Typography';

interface CountProps {
  count: number;
  color: string;
  ground: string;
}

/** A figure in a pill. */
export const Count = ({ count, color, ground }: CountProps) => (
  <SecondaryText
    weight="bold"
    align="center"
    style={[styles.count, { color, backgroundColor: ground }]}
  >
    {count > 99 ? '99+' : count}
  </SecondaryText>
);

interface Props {
  count: number;
  /** Swaps the colours, for a background in the badge's own colour. */
  inverted?: boolean;
}

/** How many are new; nothing for none. */
export function CountBadge({ count, inverted }: Props) {
  const [white, pink] = [Colors.TEXT_WHITE_COLOR, Colors.BACKGROUND_RAZZMATAZZ_COLOR];
  const [color, ground] = inverted ? [pink, white] : [white, pink];
  return count > 0 && <Count count={count} color={color} ground={ground} />;
}

/** Marks something unread. What it marks has to say so in words too, for instance in its accessible name. */
export const Dot = () => <View aria-hidden style={styles.dot} />;

const styles = StyleSheet.create({
  count: {
    alignSelf: 'center',
    overflow: 'hidden',
    minWidth: 22,
    height: 22,
    paddingHorizontal: 5,
    borderRadius: 11,
    lineHeight: 22,
  },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.ACCENT_COLOR },
});
