/*
 * Draws a rounded tab with an optional count before its title, in two colours that trade places
 * when it is selected. The caller holds the selection, and a press only calls `onPress`.
 */
import { StyleSheet } from 'react-native';

import { Colors } from '@/core/theme';

import { Tappable } from '../buttons/Tappable';
import { Count } from '../text/CountBadge';
import { Caption } from '../text/Typography';

interface Props {
  title?: string;
  /** Stands before the title; a negative one is not shown. */
  count?: number;
  selected?: boolean;
  primaryColor?: string;
  onPress?: () => void;
  testID?: string;
}

/** A pill that chooses which part of a list is shown. */
export function Chip({ title = '', count = 0, selected = false, ...props }: Props) {
  // These defaults also apply when a caller passes `undefined`, as `ChipList` does with a
  // `primaryColor` that it was not given.
  const { primaryColor = Colors.PRIMARY_COLOR, onPress, testID = 'CHIP' } = props;
  const white = Colors.TEXT_WHITE_COLOR;
  // Selected, the title is white on `primaryColor`, otherwise the reverse. `Count` gets the pair
  // swapped, so that it stands out from the chip.
  const [front, back] = selected ? [white, primaryColor] : [primaryColor, white];
  return (
    <Tappable
      role="tab"
      aria-selected={selected}
      testID={testID}
      onPress={() => onPress?.()}
      style={[styles.chip, { borderColor: primaryColor, backgroundColor: back }]}
    >
      {count >= 0 && <Count count={count} color={back} ground={front} />}
      <Caption weight="bold" color={front}>
        {title}
      </Caption>
    </Tappable>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 12,
    borderRadius: 25,
    borderWidth: 1,
  },
});
