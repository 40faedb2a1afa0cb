/*
 * Draws a "select all" checkbox and, once anybody is selected, a button that unselects all. The
 * bar holds no selection itself: both controls report the wanted state through
 * `onPressAllSelection`, and the parent answers with new props.
 */
import { Image, StyleSheet, View } from 'react-native';

import { Tappable } from '@/components/buttons/Tappable';
import { TickBox } from '@/components/fields/TickBox';
import { onSpace } from '@/components/fields/space-key';
import { Caption } from '@/components/text/Typography';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

interface Props {
  isEverybodySelected: boolean;
  /**
   * Has to be true for a full selection as well, or the unselect button would be hidden then.
   */
  isAnybodySelected: boolean;
  onPressAllSelection: (isSelected: boolean) => void;
  testID: string;
}

/** Selects everybody in a list, including pages that are not loaded yet, or nobody. */
export function SelectionBar({ isEverybodySelected, onPressAllSelection, ...props }: Props) {
  const t = useTexts();
  // A partial selection counts as unticked here, so pressing the checkbox completes it and does
  // not clear it. With 2 of 5 members ticked, the first press reports true. Once the parent has
  // set `isEverybodySelected`, the next press reports false.
  const toggle = () => onPressAllSelection(!isEverybodySelected);
  return (
    <View style={styles.bar}>
      <Tappable
        role="checkbox"
        aria-checked={isEverybodySelected}
        testID={`${props.testID}.BTN_SELECT_ALL`}
        onPress={toggle}
        {...onSpace(toggle)}
        style={styles.control}
      >
        <TickBox isTicked={isEverybodySelected} />
        <Caption weight="medium" color={Colors.PRIMARY_COLOR}>
          {t('general.select_all')}
        </Caption>
      </Tappable>
      {props.isAnybodySelected && (
        <Tappable
          testID={`${props.testID}.BTN_UNSELECT_ALL`}
          onPress={() => onPressAllSelection(false)}
          style={styles.control}
        >
          <Image source={Images.icons.general.ic_remove} style={styles.cross} />
          <Caption weight="medium" color={Colors.TEXT_ERROR_RED_COLOR}>
            {t('general.unselect_all')}
          </Caption>
        </Tappable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: 12,
    // The list below has its own margin. Together they match the space above.
    marginBottom: -8,
    // Aligns the checkbox with those in the cards below.
    paddingHorizontal: 17,
  },
  control: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  cross: { width: 16, height: 16, tintColor: Colors.TEXT_ERROR_RED_COLOR },
});
