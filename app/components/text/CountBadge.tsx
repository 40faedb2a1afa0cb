import { StyleSheet, View } from 'react-native';

import { Colors } from '@/core/theme';

import { SecondaryText } from './Typography';

interface Props {
  count: number;
  /** For a badge on its own colour. */
  inverted?: boolean;
}

/** How many are new; nothing for none. */
export const CountBadge = ({ count, inverted }: Props) =>
  count > 0 && (
    <SecondaryText weight="bold" align="center" style={[styles.count, inverted && styles.inverted]}>
      {count > 99 ? '99+' : count}
    </SecondaryText>
  );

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
    color: Colors.TEXT_WHITE_COLOR,
    backgroundColor: Colors.BACKGROUND_RAZZMATAZZ_COLOR,
  },
  inverted: {
    color: Colors.BACKGROUND_RAZZMATAZZ_COLOR,
    backgroundColor: Colors.BACKGROUND_WHITE_COLOR,
  },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.ACCENT_COLOR },
});
