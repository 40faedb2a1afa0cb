/*
 * Draws one entry of a list: a row, through the `renderRow` of the owner, or the title of a
 * section. A defined `title` decides which of the two it is. The memo at the export compares
 * `renderRow` by identity, so an owner that passes a new function on each render has its rows
 * drawn again each time.
 */
import { memo, type ReactElement } from 'react';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { Colors } from '@/core/theme';

import { Subtitle } from '../text/Typography';
import type { Entry } from './list-entries';

interface Props<Row> {
  entry: Entry<Row>;
  renderRow: (row: Row) => ReactElement;
  lined?: boolean;
  sectionIcon?: ImageSourcePropType;
  faded?: boolean;
  /** Makes a row with `flex: 1` as high as its neighbours. */
  fills?: boolean;
}

function AnyEntry<Row>({ entry, renderRow, lined, sectionIcon, faded, fills }: Props<Row>) {
  const { title, row, isFirst } = entry;
  // Just `undefined` marks a row, so an empty string still counts as a title. With `lined`, a
  // section of rows A and B gets one line, above B: A has `isFirst`, which keeps the line from
  // standing directly below the title.
  if (title === undefined)
    return (
      <View
        style={[
          lined ? !isFirst && styles.line : styles.card,
          fills && [styles.column, styles.filling],
        ]}
      >
        {renderRow(row)}
      </View>
    );
  // Ash wins over blue: a title that is both `lined` and `faded` is drawn in ash, and its icon is
  // tinted alike.
  const isBlue = lined || sectionIcon;
  const color = faded
    ? Colors.TEXT_ASH
    : isBlue
      ? Colors.PRIMARY_COLOR
      : Colors.TEXT_EBONY_CLAY_COLOR;
  return (
    <View style={[styles.title, !isFirst && styles.next, fills && styles.column]}>
      {sectionIcon && <Image source={sectionIcon} style={[styles.icon, { tintColor: color }]} />}
      <Subtitle role="heading" weight="bold" color={color} style={styles.words}>
        {title}
      </Subtitle>
    </View>
  );
}

/** Redrawn only when its own row has changed, not when other rows are added. */
export const ListEntry = memo(
  AnyEntry,
  (before, after) =>
    before.entry.row === after.entry.row &&
    before.entry.title === after.entry.title &&
    before.entry.isFirst === after.entry.isFirst &&
    before.renderRow === after.renderRow &&
    before.lined === after.lined &&
    before.faded === after.faded,
) as typeof AnyEntry;

const styles = StyleSheet.create({
  card: { paddingBottom: 12 },
  column: { paddingHorizontal: 5 },
  filling: { flexGrow: 1 },
  line: { borderTopWidth: 1, borderTopColor: Colors.LIGHT_LINE_DISABLED_COLOR },
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingBottom: 12,
  },
  next: { paddingTop: 16 },
  icon: { width: 20, height: 20, resizeMode: 'contain' },
  words: { flexShrink: 1 },
});
