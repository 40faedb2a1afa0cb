import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BottomBar } from '@/components/layout/BottomBar';
import { List } from '@/components/lists/List';
import { Pagination } from '@/components/lists/Pagination';
import { useList } from '@/core/loaded';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { requestArticles } from '../actions';
import { ARTICLE_DEFAULT_FILTERS, isActive } from '../filter';
import type { ArticleFilter, ArticleQuery, ArticleRecord } from '../types';
import { useFilterView } from '../use-filter-view';
import { ArticleCard, articlesPlaceholder } from './ArticleCard';
import { FilterRow } from './FilterRow';
import { TopArticle, TopArticlePlaceholder } from './TopArticle';

const renderArticle = (article: ArticleRecord) => <ArticleCard article={article} />;

export function ArticleList(asked: Pick<ArticleQuery, 'lang' | 'category'>) {
  const t = useTexts();
  const [filter, setFilter] = useState(ARTICLE_DEFAULT_FILTERS);
  const [page, setPage] = useState(1);
  const { head, ...articles } = useList(requestArticles, { ...asked, filter, page });
  // While the next page comes, the bar stays.
  const [pageTotal, setPageTotal] = useState(head);
  if (head !== undefined && head !== pageTotal) setPageTotal(head);

  const change = (next: ArticleFilter) => {
    setFilter(next);
    setPage(1);
    setPageTotal(undefined);
  };
  const openFilter = useFilterView(filter, change);

  const isFiltered = isActive(filter);
  const { rows, progress } = articles;
  const isComing = !rows && (progress === undefined || progress === 'running');
  const hasTop = page === 1 && !isFiltered;
  return (
    <>
      <List
        key={page}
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
      {!!pageTotal && pageTotal > 1 && (
        <BottomBar>
          <Pagination
            totalPages={pageTotal}
            currentPage={page}
            onClickLeft={() => setPage(page - 1)}
            onClickRight={() => setPage(page + 1)}
            onClickPage={setPage}
            style={styles.pages}
          />
        </BottomBar>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  header: { gap: 20 },
  pages: { marginVertical: 0 },
});
