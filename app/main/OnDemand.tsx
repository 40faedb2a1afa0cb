import { useState, type ReactNode } from 'react';

import { useSelector, type RootState } from '@/core/store/state';

interface Props {
  when: (state: RootState) => boolean;
  children: () => ReactNode;
}

/** Draws from the moment on that there is something to show. Until then not even its code runs; later it hides itself. */
export function OnDemand({ when, children }: Props) {
  const isNeeded = useSelector(when);
  const [wasNeeded, setWasNeeded] = useState(isNeeded);
  if (isNeeded && !wasNeeded) setWasNeeded(true);
  return wasNeeded && children();
}
