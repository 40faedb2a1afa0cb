/*
 * Draws three cards of empty blocks in the order of a real card: title, logo, two lines, tag and
 * two buttons. It is an element made once when the module loads, not a component, so it takes no
 * props.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { SkeletonLoader } from '@/components/loading/SkeletonLoader';

/**
 * The blocks have no content to give them a height, so each sets its own. A change to the card's
 * layout has to be repeated here.
 */
const styles = StyleSheet.create({
  cards: { gap: 12 },
  card: { gap: 12 },
  title: { width: '50%', height: 16 },
  logo: { width: 88, height: 28 },
  line: { width: '60%', height: 14 },
  tag: { width: 120, height: 28, borderRadius: 15 },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 12 },
  button: { flex: 1, height: 48, borderRadius: 25 },
});

/** Is as high as an `ApprovalItemCard`. */
export const approvalsPlaceholder = (
  <SkeletonLoader>
    <View style={styles.cards}>
      {[1, 2, 3].map((card) => (
        <Card key={card} style={styles.card}>
          <View style={styles.title} />
          <View style={styles.logo} />
          <View style={styles.line} />
          <View style={styles.line} />
          <View style={styles.tag} />
          <View style={styles.buttons}>
            <View style={styles.button} />
            <View style={styles.button} />
          </View>
        </Card>
      ))}
    </View>
  </SkeletonLoader>
);
