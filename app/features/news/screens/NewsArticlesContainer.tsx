/*
 * Shows the news list for the current language and the category held in the store. If the route
 * brings an article id, the effect dispatches the action whose saga fetches and opens that
 * article.
 */
import { CommonActions, NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { useDispatch } from 'react-redux';

import { Screen } from '@/components/layout/Screen';
import { useScreenTag } from '@/core/analytics';
import type { ScreenProps } from '@/core/navigation/navigation';
import { selectedLanguage } from '@/core/session/app-selectors';
import { useSelector } from '@/core/store/state';
import { useTexts } from '@/i18n';

import { getArticleByIdAndShow } from '../actions';
import { ArticleList } from '../components/ArticleList';

export default function NewsArticlesContainer({ route }: ScreenProps<'NewsArticlesContainer'>) {
  const { title, articleId } = route.params ?? {};
  const t = useTexts();
  const dispatch = useDispatch();
  // The context is undefined outside a navigator, where useNavigation would throw.
  const navigation = useContext(NavigationContext);
  const lang = useSelector(selectedLanguage);
  const category = useSelector((state) => state.newArticlesReducer.category);
  useScreenTag('News & Articles Main');

  // A link opens the list and then its article on top, once for each use of the link.
  useEffect(() => {
    // Clearing the id runs the effect once more, and that run ends here.
    if (!articleId) return;
    dispatch(getArticleByIdAndShow({ articleId }));
    // setParams merges, so the title stays. Once the id is undefined, the same link counts as a
    // change again.
    navigation?.dispatch(CommonActions.setParams({ articleId: undefined }));
  }, [articleId, navigation, dispatch]);

  // A new language or category changes the key, so the list mounts afresh without its old state.
  return (
    <Screen title={title ?? t('news_articles.title')}>
      <ArticleList key={`${lang} ${category}`} lang={lang} category={category} />
    </Screen>
  );
}
