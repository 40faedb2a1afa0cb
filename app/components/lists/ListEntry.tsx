import { memo, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/core/theme';

import { Subtitle } from '../text/Typography';
import type { Entry } from './list-entries';

interface Props<Row> {
  entry: Entry<Row>;
  renderRow: (row: Row) => ReactElement;
  lined?: boolean;
}

function AnyEntry<Row>({ entry: { title, row, isFirst }, renderRow, lined }: Props<Row>) {
  if (title === undefined)
    return <View style={lined ? !isFirst && styles.line : styles.card}>{renderRow(row)}</View>;
  return (
    <Subtitle
      role="heading"
      weight="bold"
      style={[styles.title, !isFirst && styles.next, lined && styles.blue]}
    >
      {title}
    </Subtitle>
  );
}

/** Drawn anew only when its own row has changed, not when others came. */
export const ListEntry = memo(
  AnyEntry,
  (before, after) =>
    before.entry.row === after.entry.row &&
    before.entry.title === after.entry.title &&
    before.entry.isFirst === after.entry.isFirst &&
    before.renderRow === after.renderRow &&
    before.lined === after.lined,
) as typeof AnyEntry;

const styles = StyleSheet.create({
  card: { paddingBottom: 12 },
  line: { borderTopWidth: 1, borderTopColor: Colors.LIGHT_LINE_DISABLED_COLOR },
  title: { marginHorizontal: 5, paddingBottom: 12 },
  next: { paddingTop: 16 },
  blue: { marginHorizontal: 0, color: Colors.PRIMARY_COLOR },
});
