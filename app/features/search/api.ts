import { Api, type Envelope, type Token } from '@/core/api';

import type { SearchQuery, SearchResult } from './types';

const ApiEndpoint = {
  REQUEST_SEARCH_SUGGESTIONS: '/cms/searchSuggest',
  REQUEST_SEARCH_RESULTS: '/cms/quickSearch',
};

/** Null when nothing fits. */
export const requestSearchSuggestions = (token: Token, { lang, filter }: SearchQuery) =>
  Api<Envelope<string[] | null>>(ApiEndpoint.REQUEST_SEARCH_SUGGESTIONS, 'GET', token, {
    lang,
    filter,
  });

export const requestSearchResults = (token: Token, { lang, filter }: SearchQuery) =>
  Api<Envelope<SearchResult[] | null>>(ApiEndpoint.REQUEST_SEARCH_RESULTS, 'GET', token, {
    lang,
    filter,
  });
