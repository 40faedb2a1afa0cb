import type { Language } from '@/i18n';

export interface SearchQuery {
  lang: Language;
  /** What is looked for. */
  filter: string;
}

export interface SearchResult {
  id: string;
  title: string;
  /** Holds the tags b, i and u. */
  excerpt: string;
  image?: string;
  publishDate: string;
  /** The article's own page in the portal. */
  url: string;
}
