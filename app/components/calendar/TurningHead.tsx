/*
 * Draws the row above a calendar page, with an arrow at each side and the words for the shown page
 * between them. The arrows only report a step through `onTurn`; the owner keeps the page and
 * passes new words as children. `HeadWord` frames one such word, announces it, and can be pressed
 * only when it gets an `onPress`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import { Tappable } from '../buttons/Tappable';
import { Chevron } from '../pictures/Chevron';
import { useAnnouncement } from '../text/use-announcement';
import { SubHeading } from '../text/Typography';

interface Props {
  children: ReactNode;
  onTurn: (pages: 1 | -1) => void;
  /** Nothing can be chosen before, or after, the shown page. */
  isFirst?: boolean;
  isLast?: boolean;
}

/** What a page of a calendar shows, each a `HeadWord`, between the arrows that turn it. */
export function TurningHead({ children, onTurn, isFirst, isLast }: Props) {
  const t = useTexts();
  // Builds both arrows. The sign of `pages` picks the picture and the same number goes to
  // `onTurn`, so -1 points left and reports one page back.
  const arrow = (pages: 1 | -1, label: string, disabled?: boolean) => (
    <Tappable
      aria-label={label}
      disabled={disabled}
      onPress={() => onTurn(pages)}
      style={[styles.arrow, disabled && styles.off]}
    >
      <Chevron to={pages < 0 ? 'left' : 'right'} />
    </Tappable>
  );
  return (
    <View style={styles.head}>
      {arrow(-1, t('general.previous'), isFirst)}
      <View style={styles.middle}>{children}</View>
      {arrow(1, t('general.next'), isLast)}
    </View>
  );
}

interface WordProps {
  children: string;
  color?: string;
  /** Opens the choice of another. */
  onPress?: () => void;
}

/** The month, or the year, that the page shows. */
export function HeadWord({
  children,
  color = Colors.BACKGROUND_RAZZMATAZZ_COLOR,
  onPress,
}: WordProps) {
  // A hook, so it has to run before the choice between the two forms below, for a plain word as
  // well as for one that can be pressed.
  useAnnouncement(children, true);
  const word = (
    <SubHeading weight="bold" aria-live="polite" color={color}>
      {children}
    </SubHeading>
  );
  // Both forms share `styles.word`, so a word keeps its frame and height whether or not it can be
  // pressed.
  return onPress ? (
    <Tappable onPress={onPress} style={styles.word}>
      {word}
    </Tappable>
  ) : (
    <View style={styles.word}>{word}</View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  middle: { flexDirection: 'row', gap: 8 },
  word: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: Colors.CARD_BORDER_COLOR,
  },
  arrow: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  off: { opacity: 0.3 },
});
