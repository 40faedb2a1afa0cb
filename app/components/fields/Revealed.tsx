import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useRevealed } from './Field';

/** Goes around fields that the user's choice adds to a form: they come into sight, also from below the form's end. */
export const Revealed = ({ children }: { children: ReactNode }) => (
  <View ref={useRevealed()} style={styles.fields}>
    {children}
  </View>
);

const styles = StyleSheet.create({ fields: { gap: 16 } });
