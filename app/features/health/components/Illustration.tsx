import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/pictures/Picture';
import type { PictureSource } from '@/components/pictures/picture-source';

/** A picture at the top of a card. Its place is kept free while it loads. */
export const Illustration = ({ source }: { source: PictureSource }) => (
  <View style={styles.illustration}>
    <Picture source={source} />
  </View>
);

const styles = StyleSheet.create({
  illustration: { width: '78%', aspectRatio: 5 / 3, alignSelf: 'center' },
});
