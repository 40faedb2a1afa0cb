/*
 * Lays out a checkbox area, made of the tick box and the person's texts, followed by the caller's
 * buttons. The card holds no selection state: a press calls `onSelectionChange`, and the tick
 * changes once the parent passes a new `isSelected`. The buttons sit beside the pressable area and
 * not inside it, so they remain separate controls.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Tappable } from '@/components/buttons/Tappable';
import { TickBox } from '@/components/fields/TickBox';
import { onSpace } from '@/components/fields/space-key';
import { Card } from '@/components/layout/Card';
import { PersonRow } from '@/components/lists/PersonRow';

interface Props {
  name: string;
  /** The lines below the name. */
  details: string[];
  isSelected: boolean;
  onSelectionChange: () => void;
  /** Buttons at the end of the card. */
  children: ReactNode;
  /**
   * Also the start of the checkbox's own ID, which adds `.CHECKBOX`.
   */
  cardTestID: string;
}

/** A member who can be ticked. */
export const MemberDetailsCard = ({ name, details, isSelected, children, ...props }: Props) => (
  <Card style={styles.card} testID={props.cardTestID}>
    <Tappable
      role="checkbox"
      aria-label={name}
      aria-checked={isSelected}
      testID={`${props.cardTestID}.CHECKBOX`}
      onPress={props.onSelectionChange}
      {...onSpace(props.onSelectionChange)}
      style={styles.choice}
    >
      <TickBox isTicked={isSelected} />
      <View style={styles.person}>
        <PersonRow photo="none" name={name} lines={details} />
      </View>
    </Tappable>
    {children}
  </Card>
);

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 12 },
  choice: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  person: { flex: 1 },
});
