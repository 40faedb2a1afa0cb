/*
 * Lays out a card in two areas, a picture that takes the spare height and the caller's content
 * under it. The label is drawn after the picture in the same box, so it can lie over it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Picture } from '@/components/pictures/Picture';
import type { PictureSource } from '@/components/pictures/picture-source';
import { Images } from '@/core/theme';

interface Props {
  picture?: PictureSource;
  /** Shown on the picture. */
  label?: ReactNode;
  children: ReactNode;
  onPress?: () => void;
}

/** A picture with text below. Fills the box around it. */
export const SliderCard = ({ picture, label, children, onPress }: Props) => (
  <Card style={styles.card} onPress={onPress}>
    <View style={styles.picture}>
      <Picture source={picture} placeholder={Images.place_holders.general.image} fit="cover" />
      {label}
    </View>
    <View style={styles.texts}>{children}</View>
  </Card>
);

/**
 * Without padding the picture reaches the card's edges, and the hidden overflow clips it there.
 */
const styles = StyleSheet.create({
  card: { flex: 1, overflow: 'hidden', padding: 0 },
  picture: { flexGrow: 1, minHeight: '50%' },
  texts: { padding: 12 },
});
