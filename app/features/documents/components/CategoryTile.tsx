/*
 * Draws one library entry as a card with an icon and a name of up to two lines. Taps and long
 * presses are left to `SelectableItem`; the tile itself only changes its border, background and
 * tick when it is selected.
 */
import { Image, StyleSheet, View } from 'react-native';

import { TickBox } from '@/components/fields/TickBox';
import { Card } from '@/components/layout/Card';
import { Caption } from '@/components/text/Typography';
import { Colors } from '@/core/theme';

import { getIcon } from '../file-kinds';
import { SelectableItem, type EntryProps } from './SelectableItem';

/**
 * `isSelected` is taken out of `taps` for the styles, so it has to be handed on by name. Otherwise
 * `SelectableItem` would see undefined and open the entry on each tap.
 */
export const CategoryTile = ({ item, isSelected, ...taps }: EntryProps) => (
  <SelectableItem {...taps} isSelected={isSelected} style={styles.place}>
    <Card style={[styles.tile, isSelected && styles.selected]}>
      <Image source={getIcon(item.type)} style={styles.icon} />
      <Caption weight="bold" align="center" numberOfLines={2}>
        {item.name}
      </Caption>
      {isSelected && (
        <View style={styles.tick}>
          <TickBox isTicked testID={`CHECK_BOX_BUTTON_${item.id}`} />
        </View>
      )}
    </Card>
  </SelectableItem>
);

const styles = StyleSheet.create({
  place: { flex: 1 },
  tile: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, minHeight: 150 },
  selected: {
    // Less padding, so that the thicker border moves nothing.
    borderWidth: 2,
    padding: 15,
    borderColor: Colors.PRIMARY_COLOR,
    backgroundColor: Colors.BACKGROUND_LIGHT_SAIL_COLOR,
  },
  icon: { width: 56, height: 56, resizeMode: 'contain' },
  tick: { position: 'absolute', left: 12, top: 12 },
});
