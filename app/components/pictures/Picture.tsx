import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { groundOf, usePlaceholder, type PictureProps } from './picture-source';

/** Fills the box around it. A picture fetched once is not fetched again. */
export function Picture(props: PictureProps) {
  const { label, fit = 'contain', onLoad } = props;
  const { shown, onError } = usePlaceholder(props);
  const ground = groundOf(props);
  const [isThere, setIsThere] = useState(false);
  return (
    <Image
      source={shown}
      accessible={!!label}
      accessibilityRole="image"
      accessibilityLabel={label}
      contentFit={fit}
      transition={200}
      onLoad={({ source: { width, height } }) => {
        if (ground) setIsThere(true);
        onLoad?.({ width, height });
      }}
      onError={onError}
      style={[StyleSheet.absoluteFill, { backgroundColor: isThere ? undefined : ground }]}
    />
  );
}
