/*
 * Shows one tappable row of a menu, a text with a chevron, and leaves what happens on a press to
 * its caller.
 */
import { StyleSheet } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Chevron } from '@/components/pictures/Chevron';
import { Caption } from '@/components/text/Typography';

interface Props {
  text: string;
  onPress: () => void;
}

export const BenovaMenuButton = ({ text, onPress }: Props) => (
  <Card style={styles.row} onPress={onPress}>
    <Caption weight="medium" style={styles.text}>
      {text}
    </Caption>
    <Chevron to="right" />
  </Card>
);

/**
 * The text takes all free width, which keeps the chevron at the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56 },
  text: { flex: 1 },
});
