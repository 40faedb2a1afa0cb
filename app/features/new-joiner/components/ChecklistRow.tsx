/*
 * Draws one item of the checklist with its title, link, day of ticking and checkbox. The row keeps
 * no state of its own: it reports a tap through `onToggle` and looks different only once a changed
 * `item` comes in.
 */
import { StyleSheet, View } from 'react-native';

import { Tappable } from '@/components/buttons/Tappable';
import { onSpace } from '@/components/fields/space-key';
import { TickBox } from '@/components/fields/TickBox';
import { shownDay } from '@/components/text/dates';
import { StatusBadge } from '@/components/text/StatusBadge';
import { Caption } from '@/components/text/Typography';
import { openURL } from '@/core/navigation/open-address';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import type { ChecklistItem } from '../types';

interface Props {
  item: ChecklistItem;
  /**
   * Concerns the checkbox alone; whether the link is shown depends on `url` and `checked`.
   */
  isLocked: boolean;
  onToggle: () => void;
}

export function ChecklistRow({ item, isLocked, onToggle }: Props) {
  const t = useTexts();
  // The title also names the link and the checkbox for screen readers, so a missing one needs a
  // substitute.
  const { title = 'N/A', url, checked, answerTime, newCheckedDate } = item;
  // A tick made just now wins over the stored answer. For an item answered in March, unticking
  // leaves `newCheckedDate` undefined and `checked` false, so the badge disappears although
  // `answerTime` is still there; ticking it again shows today.
  const tickedAt = newCheckedDate ?? (checked ? answerTime : undefined);
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Caption>{title}</Caption>
        {!!url && !checked && (
          <Tappable
            role="link"
            aria-label={`${t('new_joiner.checklist.click_here')} ${t('new_joiner.checklist.to_access')}: ${title}`}
            onPress={() => openURL(url)}
            style={styles.link}
          >
            <Caption color={Colors.TEXT_ASH}>
              <Caption weight="bold" color={Colors.BACKGROUND_RAZZMATAZZ_COLOR}>
                {t('new_joiner.checklist.click_here')}
              </Caption>{' '}
              {t('new_joiner.checklist.to_access')}
            </Caption>
          </Tappable>
        )}
        {!!tickedAt && (
          <StatusBadge meaning="good">
            {`${t('general.checked_on')} ${shownDay(tickedAt)}`}
          </StatusBadge>
        )}
      </View>
      <Tappable
        role="checkbox"
        aria-label={title}
        aria-checked={checked}
        disabled={isLocked}
        onPress={onToggle}
        {...onSpace(onToggle)}
        style={styles.tick}
      >
        <TickBox isTicked={checked} disabled={isLocked} />
      </Tappable>
    </View>
  );
}

/**
 * In `link`, the padding adds 12 above and 12 below, and the margin of -12 takes the same 24 back
 * from the layout. Change both together, or the texts around it will move.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingTop: 12,
    borderTopWidth: 1,
    borderTopColor: Colors.LIGHT_LINE_DISABLED_COLOR,
  },
  texts: { flex: 1, gap: 6 },
  // Makes the touch area higher without moving the texts around it.
  link: { marginVertical: -12, paddingVertical: 12 },
  // A large touch area, with the checkbox at its edge.
  tick: { width: 44, height: 44, marginRight: -8, alignItems: 'center', justifyContent: 'center' },
});
