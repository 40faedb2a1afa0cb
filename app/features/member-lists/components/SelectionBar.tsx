import { Image, Pressable, StyleSheet, View } from 'react-native';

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
      <Pressable
        role="checkbox"
        aria-checked={isEverybodySelected}
        testID={`${props.testID}.BTN_SELECT_ALL`}
        onPress={toggle}
        {...onSpace(toggle)}
        style={({ pressed }) => [styles.control, pressed && styles.pressed]}
      >
        <TickBox isTicked={isEverybodySelected} />
        <Caption weight="medium" style={styles.all}>
          {t('general.select_all')}
        </Caption>
      </Pressable>
      {props.isAnybodySelected && (
        <Pressable
          role="button"
          testID={`${props.testID}.BTN_UNSELECT_ALL`}
          onPress={() => onPressAllSelection(false)}
          style={({ pressed }) => [styles.control, pressed && styles.pressed]}
        >
          <Image source={Images.icons.general.ic_remove} style={styles.cross} />
          <Caption weight="medium" style={styles.none}>
            {t('general.unselect_all')}
          </Caption>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: 8,
    // In line with the boxes of the cards below.
    paddingHorizontal: 37,
  },
  control: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  pressed: { opacity: 0.7 },
  all: { color: Colors.PRIMARY_COLOR },
  cross: { width: 16, height: 16, tintColor: Colors.TEXT_ERROR_RED_COLOR },
  none: { color: Colors.TEXT_ERROR_RED_COLOR },
});
