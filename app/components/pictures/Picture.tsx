import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { addressOf, groundOf, usePlaceholder, type PictureProps } from './picture-source';

/** Fills the box around it. A picture fetched once is not fetched again. */
export function Picture(props: PictureProps) {
  const { label, fit = 'contain', keeps, onLoad } = props;
  const { shown, onError } = usePlaceholder(props);
  const ground = groundOf(props);
  const address = addressOf(shown);
  const [loaded, setLoaded] = useState<typeof address>();
  // An iPhone would still draw here what it is loading for the row that stood here before.
  if (!address) return null;
  return (
    <Image
      source={shown}
      // Lists reuse their rows: without this, a row would show the previous picture for a moment.
      recyclingKey={String(address)}
      accessible={!!label}
      accessibilityRole="image"
      accessibilityLabel={label}
      contentFit={fit}
      contentPosition={keeps}
      transition={200}
      onLoad={({ source: { width, height } }) => {
        // Android loads it again for each new size of its box, and reports that size in whole pixels. A box that takes
        // its shape from the picture would never come to rest.
        if (loaded === address) return;
        if (ground || onLoad) setLoaded(address);
        onLoad?.({ width, height });
      }}
      onError={onError}
      style={[
        StyleSheet.absoluteFill,
        { backgroundColor: loaded === address ? undefined : ground },
      ]}
    />
  );
}
