/*
 * Draws a number of grey rows that pulse together while real ones load. The props pick the shape
 * of a cell: its width, its frame, a heading above it, and an icon or picture beside the two bars
 * of text. The whole block is one progress bar to screen readers, so the grey parts are not read
 * out singly.
 */
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import { Card } from '../layout/Card';
import { Pulsing } from '../motion/Pulsing';

interface Props {
  /** Puts the rows below headings, two by two. */
  inSections?: boolean;
  columns?: number;
  /** Rows without the frames of cards. */
  lined?: boolean;
  /** Rows of words alone. */
  plain?: boolean;
  /**
   * Cells in total, not per column: 6 in 2 columns make three lines.
   */
  count?: number;
}

/** Stands for rows that are on their way. */
export function RowsPlaceholder({ inSections, columns = 1, lined, plain, count = 6 }: Props) {
  const t = useTexts();
  // With 2 columns each cell is 50% wide and stacks a picture above its bars; with 1 it takes the
  // full width and puts a small icon beside them.
  const isGrid = columns > 1;
  const Frame = lined ? View : Card;
  return (
    <Pulsing
      accessible
      role="progressbar"
      aria-label={t('general.please_wait')}
      style={styles.rows}
    >
      {Array.from({ length: count }, (_, at) => (
        <View key={at} style={[{ width: `${100 / columns}%` }, isGrid && styles.column]}>
          {inSections && at % 2 === 0 && <View style={[styles.block, styles.heading]} />}
          <Frame style={!isGrid && styles.row}>
            {!plain && <View style={[styles.block, isGrid ? styles.picture : styles.icon]} />}
            <View style={styles.texts}>
              <View style={[styles.block, styles.long]} />
              <View style={styles.block} />
            </View>
          </Frame>
        </View>
      ))}
    </Pulsing>
  );
}

const styles = StyleSheet.create({
  rows: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
  /** Half of what stands between two columns. */
  column: { paddingHorizontal: 5 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flexGrow: 1, gap: 8 },
  block: { width: '25%', height: 14, borderRadius: 6, backgroundColor: Colors.PLACEHOLDER_COLOR },
  heading: { width: 64, marginTop: 8, marginBottom: 12 },
  icon: { width: 44, height: 44, borderRadius: 10 },
  picture: { width: '100%', height: 80, marginBottom: 12, borderRadius: 10 },
  long: { width: '60%' },
});
