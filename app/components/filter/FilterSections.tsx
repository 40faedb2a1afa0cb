/*
 * Turns one filter object into a column of controls: the order, the days, then the chip sections.
 * It holds none of the filter's values itself: each control hands the changed fields to
 * `onChange`, and the new values come back through `filter`. The one state kept here is which
 * calendar is open.
 */
import { Fragment, useState, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import type { FilterView } from '@/core/overlay-actions';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import { Divider } from '../layout/Divider';
import { ChipsSection } from './ChipsSection';
import { DateRange, type DayField } from './DateRange';

interface Props {
  filter: FilterView;
  /** What is wrong with the days. */
  error: string;
  onChange: (fields: Partial<FilterView>) => void;
}

/** Everything that a filter may hold, with lines between. */
export function FilterSections({ filter, error, onChange }: Props) {
  const t = useTexts();
  const [calendar, setCalendar] = useState<DayField>();
  const { order, chosen } = filter;
  const parts: ReactElement[] = [];

  if (filter.showOrderFilter)
    parts.push(
      <ChipsSection
        isRadio
        name={t('news_articles.order_by')}
        chips={[
          { id: 'DESC', name: t('news_articles.latest') },
          { id: 'ASC', name: t('news_articles.oldest') },
        ]}
        chosen={[order]}
        onPressChip={(id) => onChange({ order: id === 'ASC' ? 'ASC' : 'DESC' })}
      />,
    );
  if (filter.showDateFilter)
    parts.push(
      <DateRange
        startDate={filter.startDate}
        endDate={filter.endDate}
        maxDate={filter.maxDate}
        error={error}
        calendar={calendar}
        onCalendar={setCalendar}
        onChange={onChange}
      />,
    );
  // `id` is taken out because it is the key into `chosen`, not something to draw. Sections with
  // the same id therefore share one choice.
  for (const { id, ...section } of filter.sections) {
    const before = chosen[id] ?? [];
    // The whole `chosen` map is sent, since the owner merges fields one level deep; a map with
    // just this id would wipe the other sections.
    const choose = (chip: string) =>
      onChange({ chosen: { ...chosen, [id]: section.isRadio ? [chip] : toggle(before, chip) } });
    parts.push(<ChipsSection {...section} chosen={before} onPressChip={choose} />);
  }

  // While a calendar is open, a touch that no child takes is claimed here and closes it on
  // release.
  return (
    <View
      onStartShouldSetResponder={() => calendar !== undefined}
      onResponderRelease={() => setCalendar(undefined)}
      style={styles.sections}
    >
      {parts.map((part, at) => (
        <Fragment key={at}>
          {at > 0 && <Divider color={Colors.CARD_BORDER_COLOR} />}
          {part}
        </Fragment>
      ))}
    </View>
  );
}

/**
 * Returns a new array either way: A and B with B pressed gives A, and pressed again gives A, B.
 */
const toggle = (chosen: string[], chip: string) =>
  chosen.includes(chip) ? chosen.filter((each) => each !== chip) : [...chosen, chip];

const styles = StyleSheet.create({
  sections: { gap: 16, paddingHorizontal: 20, paddingBottom: 20 },
});
