import type { ReactNode } from 'react';

/** Phones move everything below it by themselves: see LayoutAnimation in CollapsibleCard. */
export const Unfolding = ({ children }: { children: ReactNode }) => children;
