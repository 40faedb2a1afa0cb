/*
 * Answers three actions with backend requests: a page of articles, the tags, and a single article
 * that then opens through the portal handoff. The article query is turned into request parameters
 * before it is sent.
 */
import { select } from 'typed-redux-saga';

import { request } from '@/core/backend/request';
import { quietly, worker } from '@/core/backend/worker';
import { loader } from '@/core/loading/loader';
import { navigateToArticles } from '@/core/navigation/portal-handoff';
import { selectedLanguage, tokenObject } from '@/core/session/app-selectors';

import * as actions from './actions';
import * as api from './api';
import { toParameters } from './filter';

const requestArticlesSaga = loader(actions.requestArticles, {
  busy: ({ callback }) => !!callback,
  *run(query) {
    const parameters = toParameters(query);
    const { data, pageTotal } = yield* request(api.requestNewsArticlesApi, parameters);
    // A reply without data becomes an empty page instead of undefined.
    return { data: data ?? [], head: pageTotal };
  },
});

const getTagsSaga = loader(actions.getTags, {
  /** A size of 0 brings them all. */
  run: () => request(api.getTags, { pageSize: 0 }),
  failed: quietly,
});

const getArticleByIdAndShowSaga = worker(actions.getArticleByIdAndShow, {
  latest: true,
  busy: true,
  *run({ articleId }) {
    const { data } = yield* request(api.getArticleByIdApi, articleId);
    // Without an article there is nothing to open, so the user stays on the current screen.
    if (!data) return;
    // Read after the reply, so that a token or language that changed during the request is the one
    // handed over.
    const tokens = yield* select(tokenObject);
    const language = yield* select(selectedLanguage);
    navigateToArticles(tokens, language, data.id, data.viewDetailUrl);
  },
});

export const newsArticlesSaga = [requestArticlesSaga, getTagsSaga, getArticleByIdAndShowSaga];
