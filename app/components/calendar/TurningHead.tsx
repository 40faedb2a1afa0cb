import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTexts } from '@/i18n';

import { Tappable } from '../buttons/Tappable';
import { Chevron } from '../pictures/Chevron';

interface Props {
  children: ReactNode;
  onTurn: (pages: 1 | -1) => void;
  /** Nothing can be chosen before, or after, the shown page. */
  isFirst?: boolean;
  isLast?: boolean;
}

/** What a page of a calendar shows, between the arrows that turn it. */
export function TurningHead({ children, onTurn, isFirst, isLast }: Props) {
  const t = useTexts();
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

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  middle: { flexDirection: 'row', gap: 8 },
  arrow: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  off: { opacity: 0.3 },
});
