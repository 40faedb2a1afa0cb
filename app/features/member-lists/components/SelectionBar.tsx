import { Image, StyleSheet, View } from 'react-native';

import { Tappable } from '@/components/buttons/Tappable';
import { TickBox } from '@/components/fields/TickBox';
import { onSpace } from '@/components/fields/space-key';
import { Caption } from '@/components/text/Typography';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

interface Props {
  isEverybodySelected: boolean;
  isAnybodySelected: boolean;
  onPressAllSelection: (isSelected: boolean) => void;
  testID: string;
}

/** Ticks everybody in a list, also on the pages still to come, or nobody. */
export function SelectionBar({ isEverybodySelected, onPressAllSelection, ...props }: Props) {
  const t = useTexts();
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
    // As far from the list below, which brings a margin of its own.
    marginBottom: -8,
    // Its box stands in line with those of the cards below.
    paddingHorizontal: 17,
  },
  control: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  cross: { width: 16, height: 16, tintColor: Colors.TEXT_ERROR_RED_COLOR },
});
