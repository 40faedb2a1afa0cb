/*
 * Shows a short text whole, and a longer one cut at a word, with a button that switches between
 * its beginning and all of it. The cut is worked out anew in each render; only whether the text is
 * open is kept.
 */
import { useState } from 'react';
import { StyleSheet, View, type TextStyle } from 'react-native';

import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import { Pressable } from '../buttons/Pressable';
import { Caption, Text } from './Typography';

interface Props {
  children: string;
  /** How much of a longer text is shown until the user wants to read on. */
  characters?: number;
  style?: TextStyle;
}

/** A long text that begins short. */
export function ReadMore({ children, characters = 200, style }: Props) {
  const t = useTexts();
  const [isOpen, setIsOpen] = useState(false);
  if (children.length <= characters) return <Caption style={style}>{children}</Caption>;
  // The last word goes, since the cut may have halved it: with 9 characters, "one two three" gives
  // "one two t" and then "one two". A beginning without any space stays as it was cut.
  const start = children.slice(0, characters).replace(/\s+\S*$/, '');
  return (
    <View>
      <Caption style={style}>{isOpen ? children : `${start}…`}</Caption>
      <Pressable role="button" onPress={() => setIsOpen(!isOpen)} style={styles.more}>
        <Text weight="bold" color={Colors.PRIMARY_COLOR}>
          {t(isOpen ? 'marketplace.read_less' : 'marketplace.read_more')}
        </Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  more: { alignSelf: 'flex-start', minHeight: 44, minWidth: 72, justifyContent: 'center' },
});
