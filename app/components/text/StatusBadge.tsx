/*
 * Draws a short text as a rounded badge whose colours follow from `meaning`, neutral if none is
 * given.
 */
import { StyleSheet } from 'react-native';

import { Colors } from '@/core/theme';

import { Text } from './Typography';

interface Props {
  children: string;
  meaning?: keyof typeof looks;
}

/** Says how far something is: "Approved", "In progress", "Rejected". */
export const StatusBadge = ({ children, meaning = 'neutral' }: Props) => (
  <Text weight="bold" align="center" style={[styles.badge, looks[meaning]]}>
    {children}
  </Text>
);

/**
 * The two added hex digits are the opacity: 1F is 31 of 255, about 12 percent. So `ground` has to
 * be a colour of six hex digits, as in "#112233", which becomes "#1122331F".
 */
const look = (color: string, ground: string) => ({ color, backgroundColor: `${ground}1F` });

const looks = StyleSheet.create({
  good: look(Colors.ICON_GREEN_COLOR, Colors.KIVO_GREEN_COLOR),
  waiting: look(Colors.TEXT_AMBER_COLOR, Colors.QR_AMBER),
  bad: look(Colors.ERROR_RED_COLOR, Colors.KIVO_PINK_COLOR),
  neutral: look(Colors.TEXT_ASH, Colors.TEXT_ASH),
});

const styles = StyleSheet.create({
  badge: {
    alignSelf: 'flex-start',
    overflow: 'hidden',
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: 12,
  },
});
