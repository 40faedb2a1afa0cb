/*
 * Draws one category as a pill with its count and title, inside a larger touch target. The look
 * follows from the selected flag, which the parent decides.
 */
import { StyleSheet, View } from 'react-native';

import { Tappable } from '@/components/buttons/Tappable';
import { CountBadge } from '@/components/text/CountBadge';
import { Caption } from '@/components/text/Typography';
import { Colors } from '@/core/theme';

import type { NotificationCategory } from '../types';

/**
 * The count comes with the category, so the tab changes when the categories are loaded again.
 */
interface Props {
  category: NotificationCategory;
  selected: boolean;
  onPress: () => void;
}

/**
 * The wrapper around onPress drops the press event, so the parent's callback gets no argument.
 */
export const NotificationCategoryTab = ({ category, selected, onPress }: Props) => (
  <Tappable role="tab" aria-selected={selected} onPress={() => onPress()} style={styles.target}>
    <View style={[styles.pill, selected && styles.selected]}>
      <CountBadge count={category.count} inverted={selected} />
      <Caption weight="bold" style={selected ? styles.white : styles.faint}>
        {category.categoryTitle}
      </Caption>
    </View>
  </Tappable>
);

/**
 * The target is at least 44 high around a pill of 38, and a radius of 19 makes the ends of the
 * pill half circles. The selected style comes later in the array and so overrides the border and
 * background of the pill, while the fixed height keeps the thicker border from making it taller.
 */
const styles = StyleSheet.create({
  target: { minHeight: 44, justifyContent: 'center' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 38,
    paddingHorizontal: 14,
    borderRadius: 19,
    borderWidth: 1,
    borderColor: Colors.LINE_DISABLED_COLOR,
    backgroundColor: Colors.BACKGROUND_WHITE_COLOR,
  },
  selected: {
    borderWidth: 2,
    borderColor: Colors.ACCENT_COLOR,
    backgroundColor: Colors.BACKGROUND_RAZZMATAZZ_COLOR,
  },
  white: { color: Colors.TEXT_WHITE_COLOR },
  faint: { color: Colors.TEXT_ASH },
});
