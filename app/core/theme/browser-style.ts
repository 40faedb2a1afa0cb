import type { CSSProperties } from 'react';

interface BrowserStyle extends CSSProperties {
  animationKeyframes?: Record<string, CSSProperties>;
}

/** For styles that React Native's types do not know. Phones ignore them. */
export const browserStyle = (style: BrowserStyle): object => style;
