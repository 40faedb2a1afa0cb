/*
 * Creates the load actions for suggestions and for results, which both take a SearchQuery.
 */
import { createLoadAction } from '@/core/loading/loaded';

import type { SearchQuery, SearchResult } from './types';

export const requestSearchSuggestions = createLoadAction<string[], SearchQuery>(
  'REQUEST_SUGGESTIONS',
);
export const requestSearchResults = createLoadAction<SearchResult[], SearchQuery>(
  'REQUEST_RESULTS',
);
