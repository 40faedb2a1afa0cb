/*
 * Draws a tappable card with a picture, a bold text and a chevron in one row.
 */
import { Image, StyleSheet, type ImageSourcePropType } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Chevron } from '@/components/pictures/Chevron';
import { Caption } from '@/components/text/Typography';

interface Props {
  text: string;
  image: ImageSourcePropType;
  onPress: () => void;
}

/** Opens the page for students or for mentors. */
export const MentoringEntryButton = ({ text, image, onPress }: Props) => (
  <Card style={styles.button} onPress={onPress}>
    <Image source={image} style={styles.icon} />
    <Caption weight="bold" style={styles.text}>
      {text}
    </Caption>
    <Chevron to="right" />
  </Card>
);

/**
 * In a row, `flex: 1` lets buttons side by side share the width equally. On the text it takes the
 * space left over, which pushes the chevron to the right edge.
 */
const styles = StyleSheet.create({
  button: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, padding: 12 },
  icon: { width: 32, height: 32, resizeMode: 'contain' },
  text: { flex: 1 },
});
