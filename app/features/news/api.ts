/*
 * Defines the GET requests of the news feature for the list, the tags and a single article. Each
 * takes the token first and names the type of the data in the reply's envelope.
 */
import { Api, path, type Envelope, type Token } from '@/core/backend/api';

import type { ArticleRecord, ArticleTag } from './types';

const ApiEndpoint = {
  GET_ARTICLES: '/cms/article',
  GET_TAGS: '/cms/tags',
  // A function, since the id is part of the address and not of the query.
  GET_ARTICLE_BY_ID: (id: string) => path`/cms/article/${id}`,
};

export const requestNewsArticlesApi = (token: Token, query: Record<string, unknown>) =>
  Api<Envelope<ArticleRecord[]>>(ApiEndpoint.GET_ARTICLES, 'GET', token, query);

export const getTags = (token: Token, query: { pageSize: number }) =>
  Api<Envelope<ArticleTag[]>>(ApiEndpoint.GET_TAGS, 'GET', token, query);

export const getArticleByIdApi = (token: Token, id: string) =>
  Api<Envelope<ArticleRecord>>(ApiEndpoint.GET_ARTICLE_BY_ID(id), 'GET', token);
