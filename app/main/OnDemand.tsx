import { useState, type ReactNode } from 'react';

import { useSelector, type RootState } from '@/core/store/state';

interface Props {
  when: (state: RootState) => boolean;
  children: () => ReactNode;
}

/** Renders its children when they are first needed: until then not even their code runs. Later they hide themselves. */
export function OnDemand({ when, children }: Props) {
  const isNeeded = useSelector(when);
  const [wasNeeded, setWasNeeded] = useState(isNeeded);
  if (isNeeded && !wasNeeded) setWasNeeded(true);
  return wasNeeded && children();
}
