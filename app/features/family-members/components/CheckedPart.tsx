import { createContext, useContext, useEffect, useRef, type ReactNode } from 'react';
import { View } from 'react-native';

import type { Problem } from '../home-place';

interface Check {
  /** The problems found by the last press of the form's button, in the order of the form. */
  found: Problem[];
  reveal: (part: View) => void;
}

export const NewestCheck = createContext<Check>({ found: [], reveal: () => undefined });

/** A part of the form. The form scrolls to it when it has the first problem. */
export function CheckedPart({ name, children }: { name: Problem; children: ReactNode }) {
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
