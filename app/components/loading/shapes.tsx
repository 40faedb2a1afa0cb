import { StyleSheet, View, type ViewStyle } from 'react-native';

import { Card } from '../layout/Card';
import { RowsPlaceholder } from './RowsPlaceholder';
import { SkeletonLoader } from './SkeletonLoader';

const styles = StyleSheet.create({
  parts: { gap: 12 },
  card: { gap: 16 },
  picture: { height: 180, borderRadius: 16 },
  cover: { height: 200, borderRadius: 24 },
  title: { width: '60%', height: 20 },
  line: { height: 14 },
  named: { gap: 8 },
  name: { width: '30%', height: 12 },
  value: { width: '60%', height: 14 },
  field: { height: 48, borderRadius: 25 },
  answers: { flexDirection: 'row', gap: 12 },
  answer: { flex: 1, height: 52, borderRadius: 16 },
});

/** Names, each above what belongs to it. */
const named = (count: number, value: ViewStyle) =>
  Array.from({ length: count }, (_, at) => (
    <View key={at} style={styles.named}>
      <View style={styles.name} />
      <View style={value} />
    </View>
  ));

/** What can stand in place of a page that is on its way. */
export const shapes = {
  /** Cards with a small picture and two lines. */
  rows: <RowsPlaceholder />,
  /** A card with a picture, a title and some words. */
  page: (
    <SkeletonLoader>
      <Card style={styles.card}>
        <View style={styles.picture} />
        <View style={styles.title} />
        <View style={styles.line} />
        <View style={styles.value} />
      </Card>
    </SkeletonLoader>
  ),
  /** A picture as wide as the page, above a card of facts. */
  cover: (
    <SkeletonLoader>
      <View style={styles.parts}>
        <View style={styles.cover} />
        <Card style={styles.card}>{named(4, styles.value)}</Card>
      </View>
    </SkeletonLoader>
  ),
  /** A card of names and figures. */
  facts: (
    <SkeletonLoader>
      <Card style={styles.card}>{named(5, styles.value)}</Card>
    </SkeletonLoader>
  ),
  form: (
    <SkeletonLoader>
      <View style={styles.card}>{named(6, styles.field)}</View>
    </SkeletonLoader>
  ),
  formInCard: (
    <SkeletonLoader>
      <Card style={styles.card}>{named(5, styles.field)}</Card>
    </SkeletonLoader>
  ),
  /** What a questionnaire is about, above a card with a question and its answers. */
  question: (
    <SkeletonLoader>
      <View style={styles.parts}>
        <View style={styles.title} />
        <View style={styles.line} />
        <Card style={styles.card}>
          <View style={styles.line} />
          <View style={styles.answers}>
            <View style={styles.answer} />
            <View style={styles.answer} />
          </View>
        </Card>
      </View>
    </SkeletonLoader>
  ),
};
