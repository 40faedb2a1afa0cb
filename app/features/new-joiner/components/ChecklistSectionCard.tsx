/*
 * Shows one checklist section as a collapsible card: its state in the header, an optional help
 * link, then one row for each item. It keeps no state of its own. A change in a row goes up
 * through onToggle with the item's id, and the changed section comes back as a prop.
 */
import { StyleSheet } from 'react-native';

import { Tappable } from '@/components/buttons/Tappable';
import { CollapsibleCard } from '@/components/layout/CollapsibleCard';
import { Caption } from '@/components/text/Typography';
import { openURL } from '@/core/navigation/open-address';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { isDone } from '../checklist';
import type { ChecklistSection } from '../types';
import { ChecklistRow } from './ChecklistRow';

interface Props {
  section: ChecklistSection;
  isLocked: boolean;
  onToggle: (itemId: string) => void;
}

export function ChecklistSectionCard({ section, isLocked, onToggle }: Props) {
  const t = useTexts();
  const { title, description, url, checklist = [] } = section;
  // Gets the section itself, not the defaulted list above: an empty checklist counts as done, a
  // missing one does not.
  const done = isDone(section);
  // The link needs both a description and an address. The first exact "Click Here" is cut from the
  // description, since the translated label already stands before it.
  return (
    <CollapsibleCard
      heading={title}
      headerIcon={done ? Images.icons.general.ic_complete : undefined}
      subHeading={t(done ? 'general.completed' : 'general.in_progress')}
      subHeadingColor={done ? Colors.TEXT_GREEN_COLOR : Colors.TEXT_AMBER_COLOR}
    >
      {!!description && !!url && (
        <Tappable role="link" onPress={() => openURL(url)} style={styles.link}>
          <Caption numberOfLines={2} color={Colors.TEXT_ASH}>
            <Caption weight="bold" color={Colors.BACKGROUND_RAZZMATAZZ_COLOR}>
              {t('new_joiner.checklist.click_here')}
            </Caption>{' '}
            {description.replace('Click Here', '').trim()}
          </Caption>
        </Tappable>
      )}
      {checklist.map((item) => (
        <ChecklistRow
          key={item.id}
          item={item}
          isLocked={isLocked}
          onToggle={() => onToggle(item.id)}
        />
      ))}
    </CollapsibleCard>
  );
}

const styles = StyleSheet.create({
  link: { minHeight: 44, justifyContent: 'center' },
});
