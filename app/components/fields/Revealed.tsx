import { useContext, useEffect, useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Reveal } from './Field';

/** Goes around fields that the user's choice adds to a form: they come into sight, also from below the form's end. */
export function Revealed({ children }: { children: ReactNode }) {
  const reveal = useContext(Reveal);
  const part = useRef<View>(null);
  useEffect(() => {
    if (part.current) reveal(part.current, true);
  }, [reveal]);
  return (
    <View ref={part} style={styles.fields}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fields: { gap: 16 } });
