/*
 * Holds the default article filter, tells whether a filter differs from it, and turns a query into
 * backend parameters. Days left empty become undefined instead of an empty text.
 */
import type { Language } from '@/i18n';

import type { ArticleFilter, ArticleQuery } from './types';

export const ARTICLE_DEFAULT_FILTERS: ArticleFilter = {
  tags: [],
  order: 'DESC',
  startDate: '',
  endDate: '',
};

/**
 * Repeats the defaults by hand, so a change to ARTICLE_DEFAULT_FILTERS must be made here too.
 */
export const isActive = ({ tags, order, startDate, endDate }: ArticleFilter) =>
  tags.length > 0 || order !== 'DESC' || !!startDate || !!endDate;

const PAGE_SIZE = 5;

/** Turns "31/03/2026" round. */
const sentDay = (day: string) => day.split('/').reverse().join('-') || undefined;

/**
 * Picks nameEN or nameID by language: the tags HR and Tech give "SDM|Teknologi" for "ID". No tags
 * give an empty text.
 */
const namesOf = (tags: ArticleFilter['tags'], lang: Language) =>
  tags.map((tag) => tag[`name${lang}`]).join('|');

/** The query as the backend wants it. */
export const toParameters = ({ lang, category, filter, page }: ArticleQuery) => ({
  lang,
  category,
  tags: namesOf(filter.tags, lang),
  status: 'PUBLISHED',
  order: filter.order === 'DESC' ? 'PUBLISHDESC' : 'PUBLISHASC',
  pageNo: page,
  pageSize: PAGE_SIZE,
  startDate: sentDay(filter.startDate),
  endDate: sentDay(filter.endDate),
});
