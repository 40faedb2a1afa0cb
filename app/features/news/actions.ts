import { createAction } from '@reduxjs/toolkit';

/** Which articles the list shows; all without one. */
export const setCategory = createAction<string | undefined>('NEWS_ARTICLES/SET_CATEGORY');
export const getArticleByIdAndShow = createAction<{ articleId: string }>(
  'NEWS_ARTICLES/GET_ARTICLE_BY_ID_AND_SHOW',
);
