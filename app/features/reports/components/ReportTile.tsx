/*
 * Draws one figure of a summary card: the icon and the name, and below them the value with its
 * unit. A tile is disabled unless its owner says otherwise, and then it has neither the role of a
 * button nor the arrow.
 */
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { Tappable } from '@/components/buttons/Tappable';
import { Chevron } from '@/components/pictures/Chevron';
import { Caption, Text } from '@/components/text/Typography';
import { Colors } from '@/core/theme';

export interface Tile {
  icon: ImageSourcePropType;
  name: string;
  /**
   * Text and not a number, so that a share such as "3/5" fits. Without a unit, the space after it
   * is trimmed.
   */
  value: string;
  /** The unit after the value. */
  category?: string;
  /**
   * Used for the icon, the texts and the arrow alike.
   */
  color?: string;
  /**
   * Has to be `false` for a tile that can be pressed; leaving it out disables the tile.
   */
  disabled?: boolean;
}

export const ReportTile = ({
  icon,
  name,
  value,
  category = '',
  color = Colors.PRIMARY_COLOR,
  disabled = true,
  onPress,
}: Tile & { onPress: () => void }) => (
  <Tappable
    role={disabled ? undefined : 'button'}
    disabled={disabled}
    onPress={() => onPress()}
    style={styles.tile}
  >
    <View style={styles.line}>
      <Image source={icon} style={[styles.icon, { tintColor: color }]} />
      <Text weight="bold" style={[styles.text, { color }]}>
        {name}
      </Text>
    </View>
    <View style={styles.line}>
      <Caption weight="bold" style={[styles.text, { color }]}>
        {`${value} ${category}`.trim()}
      </Caption>
      {!disabled && <Chevron to="right" size={14} color={color} />}
    </View>
  </Tappable>
);

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    justifyContent: 'space-between',
    gap: 8,
    padding: 12,
    borderRadius: 15,
    backgroundColor: Colors.CARD_BORDER_COLOR,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 20, height: 20, resizeMode: 'contain' },
  text: { flex: 1 },
});
