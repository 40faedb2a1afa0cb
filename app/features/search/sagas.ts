/*
 * Loads suggestions and results for a query, with an empty list when the reply has no data.
 */
import { orEmpty, request } from '@/core/backend/request';
import { quietly } from '@/core/backend/worker';
import { loader } from '@/core/loading/loader';

import * as actions from './actions';
import * as api from './api';

const requestSearchSuggestionsSaga = loader(actions.requestSearchSuggestions, {
  run: (query) => orEmpty(request(api.requestSearchSuggestions, query), []),
  // An alert would interrupt the typing, and the search works without suggestions.
  failed: quietly,
});

/**
 * Leaves failures to the loader's own handling, so here the user does get an alert to close.
 */
const requestSearchResultsSaga = loader(actions.requestSearchResults, {
  run: (query) => orEmpty(request(api.requestSearchResults, query), []),
});

export const searchSagas = [requestSearchSuggestionsSaga, requestSearchResultsSaga];
