import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Colors } from '@/core/theme';

import { Card } from './Card';
import { Divider } from './Divider';

interface Props {
  /** Stands above the rest, with a line between them: a `CardTitle`. */
  headerTextComponent?: ReactNode;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A part of a long page, one below the other. */
export const HeaderCard = ({ headerTextComponent, children, style }: Props) => (
  <Card style={[styles.card, style]}>
    {headerTextComponent && (
      <>
        {headerTextComponent}
        <Divider color={Colors.CARD_BORDER_COLOR} />
      </>
    )}
    {children}
  </Card>
);

const styles = StyleSheet.create({
  card: { gap: 16 },
});
