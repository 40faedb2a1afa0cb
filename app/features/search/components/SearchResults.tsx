/*
 * Loads the results for a query and lists them under a line with their number and the typed text.
 */
import { List } from '@/components/lists/List';
import { shapes } from '@/components/loading/shapes';
import { StyledText } from '@/components/text/StyledText';
import { useList } from '@/core/loading/loaded';
import { useTexts } from '@/i18n';

import { requestSearchResults } from '../actions';
import type { SearchQuery, SearchResult } from '../types';
import { SearchResultCard } from './SearchResultCard';

const renderResult = (result: SearchResult) => <SearchResultCard result={result} />;

interface Props {
  query: SearchQuery;
  /** The text in the field, quoted above the results, even if a longer suggestion was chosen. */
  text: string;
}

export function SearchResults({ query, text }: Props) {
  const t = useTexts();
  const results = useList(requestSearchResults, query);
  const { rows } = results;
  // Stays undefined until there are rows, so neither loading nor a first failure claims a number
  // of results. An empty list does count as found: the line then says 0, above the text for no
  // results. One row for "cli" reads: Showing 1 result for "cli".
  const found = rows && {
    count: `<b>${rows.length}</b>`,
    text: `<b>${text}</b>`,
  };
  return (
    <List
      {...results}
      header={found && <StyledText>{t('search.search_result', found)}</StyledText>}
      renderRow={renderResult}
      placeholder={shapes.page}
      emptyText={t('search.no_results')}
    />
  );
}
