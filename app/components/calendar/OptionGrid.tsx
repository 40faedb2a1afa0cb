/*
 * Lays out options as rows of tappable words and leaves every decision to the owner. Functions in
 * the props name an option and tell whether it is chosen or closed, and a tap hands the option
 * back through `onPick`. Nothing is remembered here, so a tap shows only once the owner renders
 * again with a new answer from `isChosen`.
 */
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/core/theme';

import { pressedState } from '../buttons/chosen';
import { Tappable } from '../buttons/Tappable';
import { inRows } from '../layout/in-rows';
import { Caption } from '../text/Typography';

interface Props<Option> {
  options: Option[];
  columns: number;
  /**
   * Also gives the React keys: each option's own, and the first option's for its row. Labels must
   * therefore be distinct within a grid.
   */
  labelOf: (option: Option) => string;
  isChosen: (option: Option) => boolean;
  isClosed: (option: Option) => boolean;
  onPick: (option: Option) => void;
}

/** Short words in rows that share the height of their parent: the first tap chooses. */
export function OptionGrid<Option>({ options, columns, labelOf, ...props }: Props<Option>) {
  const { isChosen, isClosed, onPick } = props;
  return inRows(options, columns).map((row) => (
    <View key={labelOf(row[0])} style={styles.row}>
      {row.map((option) => {
        const chosen = isChosen(option);
        const closed = isClosed(option);
        // Counts only while the option is not chosen. One that is both chosen and closed keeps the
        // white text, yet is still disabled.
        const resting = closed ? Colors.TEXT_DISABLED_COLOR : Colors.BLACK_COLOR;
        return (
          <Tappable
            key={labelOf(option)}
            {...pressedState(chosen)}
            disabled={closed}
            onPress={() => onPick(option)}
            style={[styles.option, chosen && styles.chosen]}
          >
            <Caption
              weight="bold"
              align="center"
              color={chosen ? Colors.TEXT_WHITE_COLOR : resting}
            >
              {labelOf(option)}
            </Caption>
          </Tappable>
        );
      })}
    </View>
  ));
}

/**
 * Every option has a border of 2, transparent until it is chosen, so choosing changes colours and
 * moves nothing.
 */
const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  option: {
    flex: 1,
    minHeight: 44,
    justifyContent: 'center',
    borderRadius: 10,
    borderWidth: 2,
    borderColor: 'transparent',
  },
  chosen: {
    borderColor: Colors.KIVO_GREEN_COLOR,
    backgroundColor: Colors.ICON_GREEN_COLOR,
  },
});
