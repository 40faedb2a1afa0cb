import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { TickBox } from '@/components/fields/TickBox';
import { onSpace } from '@/components/fields/space-key';
import { Card } from '@/components/layout/Card';

import { MemberTexts } from './MemberTexts';

interface Props {
  name: string;
  /** Below the name. */
  details: string[];
  isSelected: boolean;
  onSelectionChange: () => void;
  /** Buttons at the end. */
  children: ReactNode;
  cardTestID: string;
}

/** A member who can be ticked. */
export const MemberDetailsCard = ({ name, details, isSelected, children, ...props }: Props) => (
  <Card style={styles.card} testID={props.cardTestID}>
    <Pressable
      role="checkbox"
      aria-label={name}
      aria-checked={isSelected}
      testID={`${props.cardTestID}.CHECKBOX`}
      onPress={props.onSelectionChange}
      {...onSpace(props.onSelectionChange)}
      style={({ pressed }) => [styles.choice, pressed && styles.pressed]}
    >
      <TickBox isTicked={isSelected} />
      <MemberTexts name={name} details={details} />
    </Pressable>
    {children}
  </Card>
);

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 12 },
  choice: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  pressed: { opacity: 0.7 },
});
