import { StyleSheet } from 'react-native';

import { Field } from '@/components/fields/Field';
import { Caption } from '@/components/text/Typography';
import { Colors } from '@/core/theme';

/** Replaces a field whose value can no longer be changed. */
export const ReadOnly = ({ label, value }: { label: string; value: string }) => (
  <Field label={label} required>
    <Caption style={styles.value}>{value}</Caption>
  </Field>
);

const styles = StyleSheet.create({ value: { color: Colors.TEXT_ASH } });
