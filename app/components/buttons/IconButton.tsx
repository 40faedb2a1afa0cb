import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { Colors } from '@/core/theme';

import { Tappable } from './Tappable';

interface Props {
  /** Read aloud only. */
  label: string;
  icon: ImageSourcePropType;
  onPress: () => unknown;
  /** Replaces the icon's own colours. */
  color?: string;
  disabled?: boolean;
  testID?: string;
}

/** A small act beside what it belongs to: call, write, remove. */
export const IconButton = ({ label, icon, onPress, color, disabled, testID }: Props) => (
  <Tappable
    aria-label={label}
    testID={testID}
    disabled={disabled}
    onPress={() => onPress()}
    style={styles.target}
  >
    <View style={styles.button}>
      <Image
        source={icon}
        style={[styles.icon, { tintColor: disabled ? Colors.SILVER_COLOR : color }]}
      />
    </View>
  </Tappable>
);

const styles = StyleSheet.create({
  // Larger than it looks, for the finger.
  target: { margin: -4, padding: 4, borderRadius: 14 },
  button: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 10,
    borderColor: Colors.CARD_BORDER_COLOR,
  },
  icon: { width: 20, height: 20, resizeMode: 'contain' },
});
