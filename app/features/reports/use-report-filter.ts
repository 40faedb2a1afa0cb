/*
 * Connects a filtered list to the shared filter overlay. Opening it dispatches the current filter
 * along with the limits of the list, and the overlay's callbacks hand the new filter back through
 * onAsk.
 */
import { useDispatch } from 'react-redux';

import { showFilterView, type AppliedFilter, type FilterView } from '@/core/overlay-actions';

import { isFilterActive, REPORTS_DEFAULT_FILTER_DATA } from './filter';

interface Filtered {
  asked: { filter: AppliedFilter };
  onAsk: (change: { filter: AppliedFilter }) => void;
}

interface Limits {
  /** "YYYY-MM-DD" */
  maxDate: string;
  sections?: FilterView['sections'];
}

/** Returns the props for the header of a filtered list. */
export function useReportFilter(
  { asked: { filter }, onAsk }: Filtered,
  { maxDate, sections = [] }: Limits,
) {
  const dispatch = useDispatch();
  const openFilter = () =>
    dispatch(
      showFilterView({
        visible: true,
        showOrderFilter: true,
        showDateFilter: true,
        maxDate,
        sections,
        ...filter,
        // Replaces the whole filter instead of merging it, so chips that were taken away do not
        // linger.
        onApplyFilter: (applied) => onAsk({ filter: applied }),
        // Passes the default record itself, from which the button then reads as inactive again.
        onResetFilter: () => onAsk({ filter: REPORTS_DEFAULT_FILTER_DATA }),
      }),
    );
  return { isActive: isFilterActive(filter), onPress: openFilter };
}
