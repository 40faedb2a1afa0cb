/*
 * Two ready-made skeletons, one shaped like a list of reserved days and one like the form for
 * office and floor. They are elements and not components: they are built once, when the module
 * loads, and take no props. Screens can therefore place them directly, as a value.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { SkeletonLoader } from '@/components/loading/SkeletonLoader';

/**
 * Must stay above the two elements. They read these styles while the module loads, and a const
 * declared further down could not be read yet. The sizes follow the real parts: the icon is 28 by
 * 28 as in ReservationRow, and value serves for both fields and for the button.
 */
const styles = StyleSheet.create({
  days: { gap: 12 },
  heading: { alignSelf: 'center', width: 200, height: 20, marginVertical: 4 },
  month: { width: 110, height: 18, marginVertical: 9 },
  day: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 28, height: 28 },
  texts: { flex: 1, gap: 8 },
  date: { width: '35%', height: 14 },
  place: { width: '65%', height: 12 },
  status: { width: 80, height: 20, borderRadius: 10 },
  form: { gap: 16 },
  question: { width: '80%', height: 18 },
  line: { height: 14 },
  field: { gap: 8 },
  label: { width: '30%', height: 14 },
  value: { height: 48, borderRadius: 25 },
});

/** Stands for the reserved days of a month, below the headings of both. */
export const monthPlaceholder = (
  <SkeletonLoader>
    <View style={styles.days}>
      <View style={styles.heading} />
      <View style={styles.month} />
      {[1, 2, 3, 4].map((day) => (
        <Card key={day} style={styles.day}>
          <View style={styles.icon} />
          <View style={styles.texts}>
            <View style={styles.date} />
            <View style={styles.place} />
            <View style={styles.status} />
          </View>
        </Card>
      ))}
    </View>
  </SkeletonLoader>
);

/** Stands for the office and floor of a day, with the button below. */
export const placePlaceholder = (
  <SkeletonLoader>
    <Card style={styles.form}>
      <View style={styles.question} />
      <View style={styles.line} />
      <View style={styles.line} />
      {[1, 2].map((field) => (
        <View key={field} style={styles.field}>
          <View style={styles.label} />
          <View style={styles.value} />
        </View>
      ))}
      <View style={styles.value} />
    </Card>
  </SkeletonLoader>
);
