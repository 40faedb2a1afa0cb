import type { AppliedFilter } from '@/core/overlay-actions';
import type { Language } from '@/i18n';

export interface ArticleRecord {
  id: string;
  title: string;
  publishDateStart: string;
  /** The article's own page in the portal. */
  viewDetailUrl: string;
}

export interface ArticleTag {
  id: string;
  nameEN: string;
  nameID: string;
}

export type ArticleFilter = Pick<AppliedFilter, 'order' | 'startDate' | 'endDate'> & {
  tags: ArticleTag[];
};

/** Asks for one page. Each page replaces the one before. */
export interface ArticleQuery {
  lang: Language;
  category: string;
  filter: ArticleFilter;
  page: number;
}
