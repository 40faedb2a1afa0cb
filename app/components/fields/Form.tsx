import { useCallback, useRef, type ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';

import { BottomBar } from '../layout/BottomBar';
import { Reveal } from './Field';

interface Props {
  /** `Field`s, one below the other. */
  children: ReactNode;
  /** The button that sends the form: it stays in sight, above the keyboard too. */
  footer: ReactNode;
}

const GAP = 20;

/** Fills the screen. A field or two above a list need no form: a `Field` and a `Button` do. */
export function Form({ children, footer }: Props) {
  const scroll = useRef<ScrollView>(null);
  const bar = useRef<View>(null);
  const position = useRef(0);

  // An error may appear below the fold, under what the user has just filled in.
  const reveal = useCallback((part: View) => {
    part.measureInWindow((_x, top, _width, height) =>
      bar.current?.measureInWindow((_barX, barTop) => {
        const hidden = top + height + GAP - barTop;
        if (hidden > 0) scroll.current?.scrollTo({ y: position.current + hidden });
      }),
    );
  }, []);

  return (
    <KeyboardAvoidingView behavior="padding" style={styles.form}>
      <ScrollView
        ref={scroll}
        onScroll={({ nativeEvent }) => {
          position.current = nativeEvent.contentOffset.y;
        }}
        scrollEventThrottle={16}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.fields}
      >
        <Reveal value={reveal}>{children}</Reveal>
      </ScrollView>
      <View ref={bar}>
        <BottomBar>{footer}</BottomBar>
      </View>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  form: { flex: 1 },
  fields: { gap: 16, padding: GAP },
});
