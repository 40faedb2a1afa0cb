import { useDispatch } from 'react-redux';

import { useList } from '@/core/loading/loaded';
import { showFilterView } from '@/core/overlay-actions';
import { useServerText, useTexts } from '@/i18n';

import { getTags } from './actions';
import { ARTICLE_DEFAULT_FILTERS } from './filter';
import type { ArticleFilter } from './types';

/** Returns a function that opens the filter. */
export function useFilterView(filter: ArticleFilter, onChange: (filter: ArticleFilter) => void) {
  const t = useTexts();
  const dispatch = useDispatch();
  const serverText = useServerText();
  const { rows: known = [], progress, onReload } = useList(getTags);

  return () => {
    const { order, startDate, endDate, tags } = filter;
    const chips = known.map((tag) => ({ id: tag.id, name: serverText(tag, 'name') }));
    // If the tags failed to load, they load again for the next time. The rest of the filter works without them.
    if (progress === 'failed') onReload();
    dispatch(
      showFilterView({
        visible: true,
        showOrderFilter: true,
        showDateFilter: true,
        order,
        startDate,
        endDate,
        sections: chips.length ? [{ id: 'tags', name: t('news_articles.tags'), chips }] : [],
        chosen: { tags: tags.map(({ id }) => id) },
        onApplyFilter: ({ chosen, ...applied }) =>
          onChange({ ...applied, tags: known.filter(({ id }) => chosen.tags?.includes(id)) }),
        onResetFilter: () => onChange(ARTICLE_DEFAULT_FILTERS),
      }),
    );
  };
}
