import { useState } from 'react';
import { useDispatch } from 'react-redux';

import { showFilterView, type FilterView } from '@/core/overlay-actions';

import { isFilterActive, REPORTS_DEFAULT_FILTER_DATA } from './filter';

interface Limits {
  /** "YYYY-MM-DD" */
  maxDate: string;
  sections?: FilterView['sections'];
}

export function useReportFilter({ maxDate, sections = [] }: Limits) {
  const dispatch = useDispatch();
  const [filter, setFilter] = useState(REPORTS_DEFAULT_FILTER_DATA);
  const openFilter = () =>
    dispatch(
      showFilterView({
        visible: true,
        showOrderFilter: true,
        showDateFilter: true,
        maxDate,
        sections,
        ...filter,
        onApplyFilter: setFilter,
        onResetFilter: () => setFilter({ ...REPORTS_DEFAULT_FILTER_DATA }),
      }),
    );
  return { filter, bar: { isActive: isFilterActive(filter), onPress: openFilter } };
}
