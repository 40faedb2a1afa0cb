export interface ArticleRecord {
  id: string;
  title: string;
  publishDateStart: string;
  /** The article's own page in the portal. */
  viewDetailUrl: string;
}
