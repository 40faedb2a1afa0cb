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

type Tag = 'b' | 'i' | 'u';

const slanted = browserStyle({ fontStyle: 'italic', fontSynthesis: 'style' });

function lookOf(tags: Set<Tag>): StyleProp<TextStyle> {
  const weight = tags.has('b') ? 'Bold' : '';
  const isItalic = tags.has('i');
  return [
    weight && { fontFamily: 'BeloraBold' },
    isItalic && (Platform.OS === 'web' ? slanted : { fontFamily: `Belora${weight}Italic` }),
    tags.has('u') && { textDecorationLine: 'underline' },
  ];
}

const TAG = /<(\/?)([biu])(?:\s[^<>]*)?>/gi;

/** A text of the server with bold, italic and underlined parts. It never reaches a browser as HTML. */
export const StyledText = ({ children, ...props }: Props) => (
  <Caption {...props}>{styled(children)}</Caption>
);

function styled(text = ''): ReactNode[] {
  const parts: ReactNode[] = [];
  const open = new Set<Tag>();
  let from = 0;
  const add = (part: string) => {
    if (part)
      parts.push(
        <PlainText key={parts.length} style={lookOf(open)}>
          {part}
        </PlainText>,
      );
  };
  for (const match of text.matchAll(TAG)) {
    const [whole, isEnd, name] = match;
    const tag = name.toLowerCase() as Tag;
    add(text.slice(from, match.index));
    from = match.index + whole.length;
    if (isEnd) open.delete(tag);
    else open.add(tag);
  }
  add(text.slice(from));
  return parts;
}
