import { Platform, Text as PlainText, type StyleProp, type TextStyle } from 'react-native';
import type { ReactNode } from 'react';

import { browserStyle } from '@/core/theme';

import { Caption } from './Typography';

interface Props {
  /** May hold the tags b, i and u. Any other markup shows as plain text. */
  children?: string;
  align?: 'left' | 'center';
  color?: string;
  numberOfLines?: number;
  style?: StyleProp<TextStyle>;
}

const looks = {
  b: { fontFamily: 'BeloraBold' },
  // The app has no italic font. Browsers slant the upright one, iPhones leave it as it is, but Android would take one
  // of its own.
  i: Platform.OS === 'web' && browserStyle({ fontStyle: 'italic', fontSynthesis: 'style' }),
  u: { textDecorationLine: 'underline' },
} as const;

const TAG = /<(\/?)([biu])(?:\s[^<>]*)?>/gi;

/** A text of the server with bold, italic and underlined parts. It never reaches a browser as HTML. */
export const StyledText = ({ children, ...props }: Props) => (
  <Caption {...props}>{styled(children)}</Caption>
);

function styled(text = ''): ReactNode[] {
  const parts: ReactNode[] = [];
  const open = new Set<keyof typeof looks>();
  let from = 0;
  const add = (part: string) => {
    if (part)
      parts.push(
        <PlainText key={parts.length} style={[...open].map((tag) => looks[tag])}>
          {part}
        </PlainText>,
      );
  };
  for (const match of text.matchAll(TAG)) {
    const [whole, isEnd, name] = match;
    const tag = name.toLowerCase() as keyof typeof looks;
    add(text.slice(from, match.index));
    from = match.index + whole.length;
    if (isEnd) open.delete(tag);
    else open.add(tag);
  }
  add(text.slice(from));
  return parts;
}
