/*
 * Draws grey shapes in the layout of a question card while today's status loads. It exports a
 * finished element, not a component, so it is placed as a value and takes no props.
 */
import { StyleSheet, View } from 'react-native';

import { SkeletonLoader } from '@/components/loading/SkeletonLoader';

/**
 * Must stay above the element, which reads these styles as soon as the module loads.
 */
const styles = StyleSheet.create({
  place: { alignItems: 'center', gap: 16 },
  picture: { width: '78%', aspectRatio: 5 / 3, borderRadius: 24 },
  greeting: { width: '30%', height: 14 },
  question: { width: '60%', height: 18 },
  button: { width: '100%', height: 48, borderRadius: 25 },
});

/** The placeholder for a question that is loading: a picture, two lines, and buttons. */
export const questionPlaceholder = (
  <SkeletonLoader>
    <View style={styles.place}>
      <View style={styles.picture} />
      <View style={styles.greeting} />
      <View style={styles.question} />
      <View style={styles.button} />
    </View>
  </SkeletonLoader>
);
