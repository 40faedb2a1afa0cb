import { Image, StyleSheet, View } from 'react-native';

import { Colors, Images } from '@/core/theme';

import { Choices, OTHER, type Choice, type ChoicesProps } from './Choices';

interface Item extends Choice {
  isSelected?: boolean;
}

interface Props extends ChoicesProps<Item> {
  /** The indexes of the ticked items, which the owner keeps; -2 for "Other". */
  initialSelections?: number[];
  isOtherSelected?: boolean;
}

/** Any number of choices. Reports every tap: the owner adds the index to its own, or takes it out. */
export function CheckboxList({ initialSelections = [], isOtherSelected, ...props }: Props) {
  const isChosen = (index: number) =>
    initialSelections.includes(index) ||
    !!(index === OTHER ? isOtherSelected : props.data[index].isSelected);
  return (
    <Choices
      {...props}
      role="checkbox"
      isChosen={isChosen}
      mark={(isTicked) => (
        <View style={[styles.box, isTicked && styles.ticked]}>
          {isTicked && <Image source={Images.icons.health_icons.check} style={styles.tick} />}
        </View>
      )}
      testIDOf={(index) => `CHECK_BOX_BUTTON_${index}`}
      otherTestID="CHECK_BOX_BUTTON_INPUT"
    />
  );
}

const styles = StyleSheet.create({
  box: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    borderWidth: 1,
    borderColor: Colors.PRIMARY_COLOR,
    backgroundColor: Colors.BACKGROUND_WHITE_COLOR,
  },
  ticked: { backgroundColor: Colors.PRIMARY_COLOR },
  tick: { width: 12, height: 12, resizeMode: 'contain', tintColor: Colors.TEXT_WHITE_COLOR },
});
