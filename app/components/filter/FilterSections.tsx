import { Fragment, type ReactElement } from 'react';

import type { FilterChip, FilterView } from '@/core/app-actions';
import { Colors } from '@/core/theme';
import { useTexts, type Language } from '@/i18n';

import { Divider } from '../layout/Divider';
import { ChipsSection, isSameChip } from './ChipsSection';
import { DateRange } from './DateRange';

interface Props {
  filter: FilterView;
  language: Language;
  /** What is wrong with the days. */
  error: string;
  onChange: (fields: Partial<FilterView>) => void;
}

/** Everything that a filter may hold, with lines between. */
export function FilterSections({ filter, language, error, onChange }: Props) {
  const t = useTexts();
  const { showOrderFilter, showDateFilter, chipsList, radioChipLists = [] } = filter;
  const order = (id: FilterView['order'], name: string) => ({ id, nameEN: name, nameID: name });
  const orders = [
    order('DESC', t('news_articles.latest')),
    order('ASC', t('news_articles.oldest')),
  ];
  const sections: ReactElement[] = [];

  if (showOrderFilter)
    sections.push(
      <ChipsSection
        isRadio
        name={t('news_articles.order_by')}
        chips={orders}
        selectedChips={orders.filter(({ id }) => id === filter.order)}
        onPressChip={({ id }) => onChange({ order: id === 'ASC' ? 'ASC' : 'DESC' })}
      />,
    );
  if (showDateFilter)
    sections.push(
      <DateRange
        startDate={filter.startDate}
        endDate={filter.endDate}
        maxDate={filter.maxDate}
        error={error}
        onChange={onChange}
      />,
    );
  chipsList.forEach((section) => {
    const choose = (chip: FilterChip) => {
      const selectedChips = section.isRadio ? [chip] : toggle(section.selectedChips, chip);
      const changed = { ...section, selectedChips };
      onChange({ chipsList: chipsList.map((each) => (each === section ? changed : each)) });
    };
    sections.push(<ChipsSection {...section} selectedLanguage={language} onPressChip={choose} />);
  });
  radioChipLists.forEach((section) => {
    const { selectedRadioChip } = section;
    const choose = (chip: FilterChip) => {
      const changed = { ...section, selectedRadioChip: chip };
      onChange({
        radioChipLists: radioChipLists.map((each) => (each === section ? changed : each)),
      });
    };
    section.chipsList.forEach((list) =>
      sections.push(
        <ChipsSection
          {...list}
          isRadio
          selectedChips={selectedRadioChip ? [selectedRadioChip] : []}
          selectedLanguage={language}
          onPressChip={choose}
        />,
      ),
    );
  });

  return sections.map((section, at) => (
    <Fragment key={at}>
      {at > 0 && <Divider color={Colors.CARD_BORDER_COLOR} />}
      {section}
    </Fragment>
  ));
}

const toggle = (chips: FilterChip[], chip: FilterChip) => {
  const others = chips.filter((each) => !isSameChip(each, chip));
  return others.length < chips.length ? others : [...chips, chip];
};
