/*
 * Provides the two bars that can stand above a library list: one for its order, one for its
 * selection. Neither keeps state of its own. They show what the props say and report the user's
 * choice through callbacks, and the parent decides which of them is visible.
 */
import { Image, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { Tappable } from '@/components/buttons/Tappable';
import { onSpace } from '@/components/fields/space-key';
import { TickBox } from '@/components/fields/TickBox';
import { Caption } from '@/components/text/Typography';
import { showBottomSheet } from '@/core/overlay-actions';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { isByName, isRising, nextOrder } from '../order';
import type { Order } from '../types';

interface SortProps {
  order: Order;
  onOrder: (order: Order) => void;
}

/** Shows and changes the order of a list. */
export function SortButton({ order, onOrder }: SortProps) {
  const t = useTexts();
  const dispatch = useDispatch();
  // The sheet marks the current kind of order, "1" for the name and "2" for the creation date.
  const open = () =>
    dispatch(
      showBottomSheet(
        'DocumentFilterView',
        { type: 'FILTER_PICKER' },
        {
          order,
          highlightedButton: isByName(order) ? '1' : '2',
          // The sheet returns only a kind, and `nextOrder` works out the direction from the
          // current order. Choosing 2 after NAMEDESC gives CREATEDATEASC, and choosing 2 again
          // gives CREATEDATEDESC.
          callback: (kind) => onOrder(nextOrder(order, kind)),
        },
      ),
    );
  // One icon serves both directions: it is turned by 90 degrees for a rising order and by 270 for
  // a falling one.
  return (
    <View style={styles.bar}>
      <Tappable onPress={open} style={styles.choice}>
        <Caption weight="bold" color={Colors.PRIMARY_COLOR}>
          {t(isByName(order) ? 'general.name' : 'general.created_date')}
        </Caption>
        <Image
          source={Images.icons.nav.ic_back}
          style={[styles.icon, { transform: [{ rotate: isRising(order) ? '90deg' : '270deg' }] }]}
        />
      </Tappable>
    </View>
  );
}

interface SelectionProps {
  count: number;
  isAll: boolean;
  onSelectAll: () => void;
  onClear: () => void;
}

/** Replaces `SortButton` while something is selected. */
export function SelectionBar({ count, isAll, onSelectAll, onClear }: SelectionProps) {
  const t = useTexts();
  // A partial selection counts as not ticked. With 2 of 5 entries selected, the first press
  // selects all 5 and the next one clears them.
  const toggle = isAll ? onClear : onSelectAll;
  // The checkbox gets the same `toggle` for a press and for the space key, so both must stay in
  // step. The label of the second button adds what a press does, as its visible text gives only
  // the count.
  return (
    <View style={styles.bar}>
      <Tappable
        role="checkbox"
        aria-checked={isAll}
        onPress={toggle}
        {...onSpace(toggle)}
        style={styles.choice}
      >
        <TickBox isTicked={isAll} testID="CHECK_BOX_BUTTON_SELECT_ALL" />
        <Caption color={Colors.PRIMARY_COLOR}>{t('general.select_all')}</Caption>
      </Tappable>
      <Tappable
        aria-label={`${count} ${t('general.selected')}, ${t('general.unselect_all')}`}
        onPress={onClear}
        style={styles.choice}
      >
        <Image source={Images.icons.general.ic_remove} style={styles.cross} />
        <Caption weight="bold" color={Colors.PRIMARY_COLOR}>
          {`${count} ${t('general.selected')}`}
        </Caption>
      </Tappable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingTop: 8,
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: Colors.LIGHT_LINE_DISABLED_COLOR,
  },
  choice: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 48 },
  icon: { width: 18, height: 18, resizeMode: 'contain', tintColor: Colors.PRIMARY_COLOR },
  cross: { width: 14, height: 14, resizeMode: 'contain', tintColor: Colors.ERROR_RED_COLOR },
});
