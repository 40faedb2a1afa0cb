import { useState } from 'react';
import { useDispatch } from 'react-redux';

import { showFilterView, type FilterChip } from '@/core/app-actions';

import { isFilterActive, REPORTS_DEFAULT_FILTER_DATA } from './filter';

interface Limits {
  /** "YYYY-MM-DD" */
  maxDate: string;
  groups?: { name: string; chips: FilterChip[] }[];
}

export function useReportFilter({ maxDate, groups = [] }: Limits) {
  const dispatch = useDispatch();
  const [filter, setFilter] = useState(REPORTS_DEFAULT_FILTER_DATA);
  const { order, startDate, endDate, selectedChipsArrays } = filter;
  const openFilter = () =>
    dispatch(
      showFilterView({
        visible: true,
        showOrderFilter: true,
        showDateFilter: true,
        order,
        startDate,
        endDate,
        maxDate,
        chipsList: groups.map((group, at) => ({
          ...group,
          selectedChips: selectedChipsArrays[at] ?? [],
        })),
        onApplyFilter: setFilter,
        onResetFilter: () => setFilter({ ...REPORTS_DEFAULT_FILTER_DATA }),
      }),
    );
  return { filter, bar: { isActive: isFilterActive(filter), onPress: openFilter } };
}
