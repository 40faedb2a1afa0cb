import { useDispatch } from 'react-redux';

import { showFilterView } from '@/core/app-actions';
import { useList } from '@/core/loaded';
import { useTexts } from '@/i18n';

import { getTags } from './actions';
import { ARTICLE_DEFAULT_FILTERS } from './filter';
import type { ArticleFilter } from './types';

/** Returns the function that lets the user change the filter. */
export function useFilterView(filter: ArticleFilter, onChange: (filter: ArticleFilter) => void) {
  const t = useTexts();
  const dispatch = useDispatch();
  const { rows: chips = [], progress, onReload } = useList(getTags);

  return () => {
    const { order, startDate, endDate, tags: selectedChips } = filter;
    // They come for the next time; the rest of the filter works without them.
    if (progress === 'failed') onReload();
    dispatch(
      showFilterView({
        visible: true,
        showOrderFilter: true,
        showDateFilter: true,
        order,
        startDate,
        endDate,
        chipsList: chips.length ? [{ name: t('news_articles.tags'), chips, selectedChips }] : [],
        onApplyFilter: ({ selectedChipsArrays: [tags = []], ...applied }) =>
          onChange({
            order: applied.order,
            startDate: applied.startDate,
            endDate: applied.endDate,
            tags,
          }),
        onResetFilter: () => onChange(ARTICLE_DEFAULT_FILTERS),
      }),
    );
  };
}
