import { createAction } from '@reduxjs/toolkit';

import { createLoadAction } from '@/core/loading/loaded';

import type { ArticleQuery, ArticleRecord, ArticleTag } from './types';

/** The category that the list shows. Undefined for all. */
export const setCategory = createAction<string | undefined>('NEWS_ARTICLES/SET_CATEGORY');
/** The head is the number of pages. */
export const requestArticles = createLoadAction<ArticleRecord[], ArticleQuery, number>(
  'NEWS_ARTICLES/REQUEST_ARTICLES',
);
export const getTags = createLoadAction<ArticleTag[]>('NEWS_ARTICLES/GET_TAGS');
export const getArticleByIdAndShow = createAction<{ articleId: string }>(
  'NEWS_ARTICLES/GET_ARTICLE_BY_ID_AND_SHOW',
);
