import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

import { usePlaceholder, type PictureProps } from './picture-source';

/** Fills the box around it. A picture fetched once is not fetched again. */
export function Picture(props: PictureProps) {
  const { label, fit = 'contain', onLoad } = props;
  const { shown, onError } = usePlaceholder(props);
  return (
    <Image
      source={shown}
      accessible={!!label}
      accessibilityRole="image"
      accessibilityLabel={label}
      contentFit={fit}
      transition={200}
      onLoad={({ source: { width, height } }) => onLoad?.({ width, height })}
      onError={onError}
      style={StyleSheet.absoluteFill}
    />
  );
}
