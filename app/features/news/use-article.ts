import { dateText } from '@/components/text/dates';
import { useSharing } from '@/components/text/use-sharing';
import { navigateToArticles } from '@/core/navigation/portal-handoff';
import { selectedLanguage, tokenObject } from '@/core/session/app-selectors';
import { EnvConfig } from '@/core/settings';
import { useSelector } from '@/core/store/state';

import type { ArticleRecord } from './types';

/** The texts and actions that both kinds of article cards share. */
export function useArticle({ id, title, publishDateStart, viewDetailUrl }: ArticleRecord) {
  const { share } = useSharing();
  const tokens = useSelector(tokenObject);
  const language = useSelector(selectedLanguage);
  const inAddress = encodeURIComponent(id);
  // Always the English page, because the receiver may not use the language of the app.
  const address = `${EnvConfig.WEB_BASE_URL}/en/news-article/article-detail/${inAddress}`;
  return {
    title: title || 'N/A',
    date: dateText(publishDateStart, 'D MMM YYYY'),
    cover: `${EnvConfig.BASE_URL}/cms/article/${inAddress}/cover`,
    open: () => navigateToArticles(tokens, language, id, viewDetailUrl),
    share: () => void share({ title, message: `${title}\n${address}` }),
  };
}
