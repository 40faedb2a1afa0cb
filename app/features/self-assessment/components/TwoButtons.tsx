/*
 * Places two answers side by side at equal width, with the right one filled to stand out.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';

interface Answer {
  text: string;
  testID: string;
  onPress: () => void;
}

export const TwoButtons = ({ left, right }: { left: Answer; right: Answer }) => (
  <View style={styles.buttons}>
    <Button testID={left.testID} style={styles.button} onPress={left.onPress}>
      {left.text}
    </Button>
    <Button filled testID={right.testID} style={styles.button} onPress={right.onPress}>
      {right.text}
    </Button>
  </View>
);

/**
 * `flex: 1` on both buttons splits the row evenly, however long either text is.
 */
const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 12, marginTop: 8 },
  button: { flex: 1 },
});
