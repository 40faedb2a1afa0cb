import { select } from 'typed-redux-saga';

import { selectedLanguage, tokenObject } from '@/core/app-selectors';
import { navigateToArticles } from '@/core/portal-handoff';
import { request } from '@/core/request';
import { overlay, worker } from '@/core/worker';

import * as actions from './actions';
import * as api from './api';

const getArticleByIdAndShowSaga = worker(actions.getArticleByIdAndShow, {
  latest: true,
  busy: overlay,
  *run({ articleId }) {
    const { data } = yield* request((token) => api.getArticleByIdApi(token, articleId));
    if (!data) return;
    const tokens = yield* select(tokenObject);
    const language = yield* select(selectedLanguage);
    navigateToArticles(tokens, language, data.id, data.viewDetailUrl);
  },
});

export const newsArticlesSaga = [getArticleByIdAndShowSaga];
