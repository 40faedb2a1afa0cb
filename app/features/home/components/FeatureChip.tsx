/*
 * Draws a rounded chip that acts as a tab, for choosing one group among several. It holds no
 * state: the parent says which chip is selected and reacts to `onPress`.
 */
import { StyleSheet, View } from 'react-native';

import { Tappable } from '@/components/buttons/Tappable';
import { Text } from '@/components/text/Typography';
import { Colors } from '@/core/theme';

interface Props {
  title: string;
  selected: boolean;
  onPress: () => void;
}

/** Paler than the kit's `Chip`, which also shows a count. */
export const FeatureChip = ({ title, selected, onPress }: Props) => (
  <Tappable role="tab" aria-selected={selected} onPress={() => onPress()} style={styles.target}>
    <View style={[styles.chip, selected && styles.selected]}>
      <Text weight="bold" style={selected ? styles.white : styles.blue}>
        {title}
      </Text>
    </View>
  </Tappable>
);

/**
 * The touch area is 48 high although the visible chip is only 36, which makes it easier to hit.
 * The radius of 18 is half the chip's height and gives fully round ends.
 */
const styles = StyleSheet.create({
  target: { minHeight: 48, justifyContent: 'center' },
  chip: {
    height: 36,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 18,
    borderWidth: 1,
    borderColor: Colors.CARD_BORDER_COLOR,
    backgroundColor: Colors.BACKGROUND_WHITE_COLOR,
  },
  selected: { borderColor: Colors.PRIMARY_COLOR, backgroundColor: Colors.PRIMARY_COLOR },
  white: { color: Colors.TEXT_WHITE_COLOR },
  blue: { color: Colors.PRIMARY_COLOR },
});
