/*
 * Draws one library entry as a row with an icon, a name and a line of facts. `SelectableItem`
 * handles the taps, and the row adds a tick box and a background that follow the selection.
 */
import { Image, StyleSheet, View } from 'react-native';

import { TickBox } from '@/components/fields/TickBox';
import { shownDay } from '@/components/text/dates';
import { Caption, Text } from '@/components/text/Typography';
import { addThousandSeparators, formatBytes } from '@/core/format';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import { getIcon } from '../file-kinds';
import { SelectableItem, type EntryProps } from './SelectableItem';

export function FolderItemRow({ item, isSelected, ...taps }: EntryProps) {
  const t = useTexts();
  const { id, name, type, size, createdTime, downloadCount } = item;
  // The creation time may be missing. Its place then holds an empty value, which `filter(Boolean)`
  // removes before the join, so no bar is left without a fact beside it.
  const facts = [
    formatBytes(size),
    createdTime && shownDay(createdTime),
    `${t('documents.file.downloads')}: ${addThousandSeparators(downloadCount)}`,
  ];
  // The tick box depends on `undefined`, not on a falsy value. False means that a selection is
  // going on without this row, which then shows an empty box; undefined means no selection, and no
  // box.
  return (
    <SelectableItem
      {...taps}
      isSelected={isSelected}
      style={[styles.row, isSelected && styles.selected]}
    >
      {isSelected !== undefined && (
        <TickBox isTicked={isSelected} testID={`CHECK_BOX_BUTTON_${id}`} />
      )}
      <Image source={getIcon(type)} style={styles.icon} />
      <View style={styles.texts}>
        <Caption weight="bold" numberOfLines={2}>
          {name}
        </Caption>
        <Text color={Colors.TEXT_ASH}>{facts.filter(Boolean).join(' | ')}</Text>
      </View>
    </SelectableItem>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    // The background of a selected row is wider than its content.
    marginHorizontal: -10,
    marginVertical: 4,
    padding: 10,
    borderRadius: 10,
  },
  selected: { backgroundColor: Colors.BACKGROUND_LIGHT_SAIL_COLOR },
  icon: { width: 36, height: 36, resizeMode: 'contain' },
  texts: { flex: 1, gap: 4 },
});
