import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/pictures/Picture';
import type { PictureSource } from '@/components/pictures/picture-source';

/** Stands on top of a card, and keeps its place until it has come. */
export const Illustration = ({ source }: { source: PictureSource }) => (
  <View style={styles.illustration}>
    <Picture source={source} />
  </View>
);

const styles = StyleSheet.create({
  illustration: { width: '78%', aspectRatio: 5 / 3, alignSelf: 'center' },
});
