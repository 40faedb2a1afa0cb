import { createContext, useContext, useEffect, useRef, type ReactNode } from 'react';
import { View } from 'react-native';

import type { Problem } from '../home-place';

interface Check {
  /** What the newest press on the form's button has found missing, in the form's order. */
  found: Problem[];
  reveal: (part: View) => void;
}

export const NewestCheck = createContext<Check>({ found: [], reveal: () => undefined });

/** A part of the form, which comes into sight when it is the first that something is missing in. */
export function Asked({ name, children }: { name: Problem; children: ReactNode }) {
  const { found, reveal } = useContext(NewestCheck);
  const part = useRef<View>(null);
  useEffect(() => {
    if (found[0] === name && part.current) reveal(part.current);
  }, [found, name, reveal]);
  return (
    <View ref={part} collapsable={false}>
      {children}
    </View>
  );
}
