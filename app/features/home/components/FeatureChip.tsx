import { Pressable, StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Typography';
import { Colors } from '@/core/theme';

interface Props {
  title: string;
  selected: boolean;
  onPress: () => void;
}

/** Paler than the kit's `Chip`, which counts what it chooses. */
export const FeatureChip = ({ title, selected, onPress }: Props) => (
  <Pressable
    role="tab"
    aria-selected={selected}
    onPress={() => onPress()}
    style={({ pressed }) => [styles.target, pressed && styles.pressed]}
  >
    <View style={[styles.chip, selected && styles.selected]}>
      <Text weight="bold" style={selected ? styles.white : styles.blue}>
        {title}
      </Text>
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  target: { minHeight: 48, justifyContent: 'center' },
  pressed: { opacity: 0.7 },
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
