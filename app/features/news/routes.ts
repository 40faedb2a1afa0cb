/**
 * Parameters of the news list screen, merged below into the app-wide Routes.
 */
export interface NewsRoutes {
  NewsArticlesContainer: { title?: string; articleId?: string } | undefined;
}

declare module '@/core/navigation/navigation' {
  interface Routes extends NewsRoutes {}
}
