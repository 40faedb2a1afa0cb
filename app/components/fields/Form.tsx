import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';

import { useFormInScreen } from '@/core/navigation/forms';

import { BottomBar } from '../layout/BottomBar';
import { useWideBox } from '../layout/Column';
import { Scroll } from '../layout/Scroll';

interface Props {
  /** `Field`s, one below the other. */
  children: ReactNode;
  /** The button that sends the form. It stays visible, also above the keyboard. */
  footer: ReactNode;
}

/** Fills the screen. A field or two above a list need no form: a `Field` and a `Button` do. */
export function Form({ children, footer }: Props) {
  const wide = useWideBox();
  useFormInScreen();
  return (
    <KeyboardAvoidingView behavior="padding" style={[styles.form, wide]}>
      <Scroll contentContainerStyle={styles.fields}>{children}</Scroll>
      <BottomBar>{footer}</BottomBar>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  form: { flex: 1 },
  fields: { gap: 16, padding: 20 },
});
