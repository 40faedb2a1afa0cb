/*
 * Makes the two GET requests of the search, which send the same language and text to different
 * endpoints.
 */
import { Api, type Envelope, type Token } from '@/core/backend/api';

import type { SearchQuery, SearchResult } from './types';

const ApiEndpoint = {
  REQUEST_SEARCH_SUGGESTIONS: '/cms/searchSuggest',
  REQUEST_SEARCH_RESULTS: '/cms/quickSearch',
};

/** Both answer without data when nothing fits. */
export const requestSearchSuggestions = (token: Token, { lang, filter }: SearchQuery) =>
  Api<Envelope<string[]>>(ApiEndpoint.REQUEST_SEARCH_SUGGESTIONS, 'GET', token, {
    lang,
    filter,
  });

/**
 * Picks its fields by name, as the one above does, so a new field of SearchQuery is not sent until
 * it is added here.
 */
export const requestSearchResults = (token: Token, { lang, filter }: SearchQuery) =>
  Api<Envelope<SearchResult[]>>(ApiEndpoint.REQUEST_SEARCH_RESULTS, 'GET', token, {
    lang,
    filter,
  });
