import { Pressable, StyleSheet, View } from 'react-native';

import { onSpace } from '@/components/fields/space-key';
import { TickBox } from '@/components/fields/TickBox';
import { shownDay } from '@/components/text/dates';
import { StatusBadge } from '@/components/text/StatusBadge';
import { Caption } from '@/components/text/Typography';
import { openURL } from '@/core/open-address';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import type { ChecklistItem } from '../types';

interface Props {
  item: ChecklistItem;
  isLocked: boolean;
  onToggle: () => void;
}

export function ChecklistRow({ item, isLocked, onToggle }: Props) {
  const t = useTexts();
  const { title = 'N/A', url, checked, answerTime, newCheckedDate } = item;
  const tickedAt = newCheckedDate ?? (checked ? answerTime : undefined);
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Caption>{title}</Caption>
        {!!url && !checked && (
          <Pressable
            role="link"
            aria-label={`${t('new_joiner.checklist.click_here')} ${t('new_joiner.checklist.to_access')}: ${title}`}
            onPress={() => openURL(url)}
            style={({ pressed }) => [styles.link, pressed && styles.pressed]}
          >
            <Caption style={styles.faint}>
              <Caption weight="bold" style={styles.here}>
                {t('new_joiner.checklist.click_here')}
              </Caption>{' '}
              {t('new_joiner.checklist.to_access')}
            </Caption>
          </Pressable>
        )}
        {!!tickedAt && (
          <StatusBadge meaning="good">
            {`${t('general.checked_on')} ${shownDay(tickedAt)}`}
          </StatusBadge>
        )}
      </View>
      <Pressable
        role="checkbox"
        aria-label={title}
        aria-checked={checked}
        disabled={isLocked}
        onPress={onToggle}
        {...onSpace(onToggle)}
        style={({ pressed }) => [styles.tick, pressed && styles.pressed]}
      >
        <TickBox isTicked={checked} disabled={isLocked} />
      </Pressable>
    </View>
  );
}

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
  // High enough for a thumb, without moving the texts around it.
  link: { marginVertical: -12, paddingVertical: 12 },
  faint: { color: Colors.TEXT_ASH },
  here: { color: Colors.BACKGROUND_RAZZMATAZZ_COLOR },
  // As large as a thumb, with the box at the edge.
  tick: { width: 44, height: 44, marginRight: -8, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.7 },
});
