import { Api, path, type Envelope, type Token } from '@/core/api';

import type { ArticleRecord } from './types';

const ApiEndpoint = { GET_ARTICLE_BY_ID: (id: string) => path`/cms/article/${id}` };

export const getArticleByIdApi = (token: Token, id: string) =>
  Api<Envelope<ArticleRecord>>(ApiEndpoint.GET_ARTICLE_BY_ID(id), 'GET', token);
