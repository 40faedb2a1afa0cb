/*
 * Centres a picture with an optional title, text and further content below it, such as the retry
 * button that `Failed` passes.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { Colors } from '@/core/theme';

import { Caption, Subtitle } from '../text/Typography';

interface Props {
  picture: ImageSourcePropType;
  /**
   * An empty string counts as no title; `!!` also keeps it from being drawn bare inside a View,
   * where React Native allows no text.
   */
  title?: string;
  text?: string;
  children?: ReactNode;
}

/** Fills the place of a list that is empty or could not be loaded. */
export const Notice = ({ picture, title, text, children }: Props) => (
  <View style={styles.notice}>
    <Image source={picture} style={styles.picture} />
    {!!title && (
      <Subtitle weight="bold" align="center">
        {title}
      </Subtitle>
    )}
    {!!text && (
      <Caption align="center" style={styles.text}>
        {text}
      </Caption>
    )}
    {children}
  </View>
);

/**
 * The picture shrinks where less than 270 is free.
 */
const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: 16, padding: 28 },
  picture: { width: 270, maxWidth: '100%', height: 170, resizeMode: 'contain' },
  text: { maxWidth: 240, color: Colors.TEXT_ASH },
});
