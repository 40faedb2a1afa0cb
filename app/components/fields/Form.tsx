import { useCallback, useRef, type ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';

import { BottomBar } from '../layout/BottomBar';
import { useReach, useWideBox } from '../layout/Column';
import { prefersReducedMotion } from '../motion/reduced-motion';
import { Reveal } from './Field';

interface Props {
  /** `Field`s, one below the other. */
  children: ReactNode;
  /** The button that sends the form. It stays visible, also above the keyboard. */
  footer: ReactNode;
}

const GAP = 20;
/** The height of what stands above its error. */
const FIELD = 100;

/** Fills the screen. A field or two above a list need no form: a `Field` and a `Button` do. */
export function Form({ children, footer }: Props) {
  const scroll = useRef<ScrollView>(null);
  const bar = useRef<View>(null);
  const start = useRef<View>(null);
  const position = useRef(0);
  const isRevealing = useRef(false);
  const reach = useReach();
  const wide = useWideBox();

  // An error may appear out of sight, below the field that the user has just filled in. When the button
  // finds several errors, the first one is shown, which may be further up.
  const reveal = useCallback((part: View) => {
    if (isRevealing.current) return;
    isRevealing.current = true;
    setTimeout(() => (isRevealing.current = false));
    part.measureInWindow((_x, top, _width, height) =>
      start.current?.measureInWindow((_startX, startTop) =>
        bar.current?.measureInWindow((_barX, barTop) => {
          const below = Math.max(0, top + height + GAP - barTop);
          const above = Math.min(0, top - FIELD - startTop);
          const y = position.current + (below || above);
          if (below || above) scroll.current?.scrollTo({ y, animated: !prefersReducedMotion() });
        }),
      ),
    );
  }, []);

  return (
    <KeyboardAvoidingView behavior="padding" style={[styles.form, wide]}>
      <View ref={start} collapsable={false} />
      <ScrollView
        ref={scroll}
        onScroll={({ nativeEvent }) => {
          position.current = nativeEvent.contentOffset.y;
        }}
        scrollEventThrottle={16}
        keyboardShouldPersistTaps="handled"
        style={reach.scroller}
        contentContainerStyle={[styles.fields, reach.content]}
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
