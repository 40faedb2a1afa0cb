import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Colors, scale } from '@/core/theme';

import { Picture } from './Picture';
import type { PictureSource } from './picture-source';

interface Props {
  uri: PictureSource | undefined;
  width?: number;
  height?: number;
  /** Takes the other side from the picture's own shape, once it is known. */
  dynamicHeight?: boolean;
  borderRadius?: number;
  /** Says what it shows; leave it out for decoration. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A whole picture in the middle of its place. */
export function ScaledImage({ uri, label, borderRadius, dynamicHeight, ...props }: Props) {
  const [shape, setShape] = useState<number>();
  return (
    <View style={[styles.place, props.style]}>
      <View
        testID={props.testID}
        style={[styles.box, { borderRadius }, boxOf(props, dynamicHeight ? shape : undefined)]}
      >
        <Picture
          source={uri}
          label={label}
          ground={Colors.PLACEHOLDER_COLOR}
          onLoad={(size) => size.height && setShape(size.width / size.height)}
        />
      </View>
    </View>
  );
}

function boxOf({ width, height }: { width?: number; height?: number }, shape?: number) {
  if (shape && width) return { width, height: width / shape };
  if (shape && height) return { width: height * shape, height };
  return { width: width ?? ('100%' as const), height: height ?? scale(220) };
}

const styles = StyleSheet.create({
  place: { alignItems: 'center', marginTop: 5, padding: 5 },
  box: { overflow: 'hidden', maxWidth: '100%' },
});
