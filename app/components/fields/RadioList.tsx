import { StyleSheet, View } from 'react-native';

import { Colors } from '@/core/theme';

import { Choices, OTHER, type Choice, type ChoicesProps } from './Choices';

interface Props<Item extends Choice> extends ChoicesProps<Item> {
  /** The index of the chosen item, which the owner keeps; -2 for "Other". */
  initialSelection?: number;
  /** Puts the name before the icon. */
  inverted?: boolean;
}

/** One choice of several. Reports a tap only when it changes the choice. */
export function RadioList<Item extends Choice>({ initialSelection, ...props }: Props<Item>) {
  return (
    <Choices
      {...props}
      role="radio"
      isChosen={(index) => index === initialSelection}
      onChangeSelection={(index) => index !== initialSelection && props.onChangeSelection(index)}
      mark={(isChosen) => (
        <View style={[styles.ring, isChosen && styles.chosen]}>
          {isChosen && <View style={styles.dot} />}
        </View>
      )}
      testIDOf={(index) => `RADIO_BUTTON_${index === OTHER ? 'other' : index}`}
    />
  );
}

const styles = StyleSheet.create({
  ring: {
    width: 25,
    height: 25,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    borderWidth: 2,
    borderColor: Colors.BUTTON_DISABLED_COLOR,
    backgroundColor: Colors.BACKGROUND_WHITE_COLOR,
  },
  chosen: { borderColor: Colors.PRIMARY_COLOR },
  dot: { width: 14, height: 14, borderRadius: 7, backgroundColor: Colors.PRIMARY_COLOR },
});
