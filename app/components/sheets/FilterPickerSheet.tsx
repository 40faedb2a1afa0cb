/*
 * Draws two orders to choose from, by name and by day of creation, and marks the one in force with
 * a background and an arrow. A tap closes the sheet and then reports the kind alone; which
 * direction follows is up to the opener.
 */
import { Image, StyleSheet, View } from 'react-native';

import type { SheetProps } from '@/core/store/feature';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { pressedState } from '../buttons/chosen';
import { Tappable } from '../buttons/Tappable';
import { Caption } from '../text/Typography';

interface Data {
  /** The kind of order in force. */
  highlightedButton?: '1' | '2';
  /** The order in force, such as "NAMEASC". */
  order?: string;
  /** 1: by name, 2: by the day of creation. */
  callback: (kind: 1 | 2) => void;
}

/**
 * Merged into the shared `SheetData`, which ties the type FILTER_PICKER to this data.
 */
declare module '@/core/overlay-actions' {
  interface SheetData {
    FILTER_PICKER: Data;
  }
}

export default function FilterPickerSheet({ data, onClose }: SheetProps<'FILTER_PICKER'>) {
  const t = useTexts();
  const choice = (kind: 1 | 2, label: string) => {
    // The kind in force comes as a string, so 1 has to become '1' before the two can be equal.
    const isInForce = data.highlightedButton === String(kind);
    // Any order other than the ascending one of this kind counts as descending: for kind 1,
    // 'NAMEASC' turns the arrow by 90 degrees, and a missing order by 270.
    const isAscending = data.order === (kind === 1 ? 'NAMEASC' : 'CREATEDATEASC');
    const choose = () => {
      onClose();
      data.callback(kind);
    };
    return (
      <Tappable
        {...pressedState(isInForce)}
        onPress={choose}
        style={[styles.choice, isInForce && styles.inForce]}
      >
        {isInForce && (
          <Image
            source={Images.icons.nav.ic_back}
            style={[styles.arrow, { transform: [{ rotate: isAscending ? '90deg' : '270deg' }] }]}
          />
        )}
        <Caption weight="bold" color={Colors.PRIMARY_COLOR}>
          {label}
        </Caption>
      </Tappable>
    );
  };
  return (
    <View style={styles.list}>
      {choice(1, t('general.name'))}
      {choice(2, t('general.created_date'))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 8, paddingBottom: 12 },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingHorizontal: 16,
    borderRadius: 10,
  },
  inForce: { backgroundColor: Colors.PRIMARY_BLUE_COLOR_TRANSPARENT_10 },
  arrow: { width: 20, height: 20, resizeMode: 'contain', tintColor: Colors.PRIMARY_COLOR },
});
