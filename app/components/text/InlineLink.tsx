import { StyleSheet, Text } from 'react-native';

import { Colors } from '@/core/theme';

interface Props {
  children: string;
  onPress: () => void;
}

/** A link inside of a sentence. */
export const InlineLink = ({ children, onPress }: Props) => (
  <Text role="link" onPress={() => onPress()} {...onEnter(onPress)} style={styles.link}>
    {children}
  </Text>
);

/** In browsers, a `Text` reacts to the mouse only. */
const onEnter = (press: () => void) =>
  ({ onKeyDown: ({ key }: { key: string }) => key === 'Enter' && press() }) as object;

const styles = StyleSheet.create({
  link: { fontFamily: 'BeloraBold', color: Colors.PRIMARY_COLOR, textDecorationLine: 'underline' },
});
