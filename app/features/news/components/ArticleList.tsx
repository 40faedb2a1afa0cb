/*
 * Shows the articles of one language and category page by page, with a filter row above and a page
 * bar below. usePageTurning holds the query, the rows and the progress, and both List and PageBar
 * are fed from it. A new filter goes back into it through onAsk. On the first unfiltered page the
 * header also shows the first article in a large card.
 */
import { StyleSheet, View } from 'react-native';

import { List } from '@/components/lists/List';
import { PageBar } from '@/components/lists/PageBar';
import { usePageTurning } from '@/components/lists/use-page-turning';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { requestArticles } from '../actions';
import { ARTICLE_DEFAULT_FILTERS, isActive } from '../filter';
import type { ArticleQuery, ArticleRecord } from '../types';
import { useFilterView } from '../use-filter-view';
import { ArticleCard, articlesPlaceholder } from './ArticleCard';
import { FilterRow } from './FilterRow';
import { TopArticle, TopArticlePlaceholder } from './TopArticle';

/**
 * Stands outside the component so that the list gets the same function on each render.
 */
const renderArticle = (article: ArticleRecord) => <ArticleCard article={article} />;

export function ArticleList(about: Pick<ArticleQuery, 'lang' | 'category'>) {
  const t = useTexts();
  // Starts on the first page with the default filter; later filters are read from asked, not from
  // here.
  const articles = usePageTurning(requestArticles, {
    ...about,
    filter: ARTICLE_DEFAULT_FILTERS,
    page: 1,
  });
  const { asked, page, onAsk, rows, progress } = articles;
  const openFilter = useFilterView(asked.filter, (filter) => onAsk({ filter }));

  const isFiltered = isActive(asked.filter);
  // Undefined progress counts as coming too, so the placeholder is there before the request has
  // started. After a failure without rows it is gone.
  const isComing = !rows && (progress === undefined || progress === 'running');
  // The first row is the newest article only on page 1 in the default order. On page 2, or with
  // the oldest first, a large card would present the wrong article as the top one.
  const hasTop = page === 1 && !isFiltered;
  return (
    <>
      <List
        {...articles}
        header={
          <View style={styles.header}>
            {hasTop && isComing && <TopArticlePlaceholder />}
            {hasTop && !!rows?.length && <TopArticle article={rows[0]} />}
            <FilterRow isActive={isFiltered} onPress={openFilter} />
          </View>
        }
        renderRow={renderArticle}
        placeholder={articlesPlaceholder}
        emptyPicture={Images.illustration.news_articles.empty_list}
        emptyText={t('news_articles.list_empty')}
      />
      <PageBar {...articles} />
    </>
  );
}

const styles = StyleSheet.create({ header: { gap: 20 } });
