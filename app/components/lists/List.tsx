import { useCallback, useMemo, type ReactElement } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';

import type { Progress } from '@/core/progress';
import { Images } from '@/core/theme';

import { Failed } from '../loading/Failed';
import { Loader } from '../loading/Loader';
import { Notice } from '../loading/Notice';
import { RowsPlaceholder } from '../loading/RowsPlaceholder';
import { useFailureToast } from '../loading/use-failure-toast';
import { FlashList } from './FlashList';
import { entriesOf, entriesOfRows, type Section } from './list-entries';
import { ListEntry } from './ListEntry';
import { PullToRefresh } from './PullToRefresh';
import { usePaging } from './use-paging';

/** Undefined until the first reply: a list that failed is not an empty one. */
type Content<Row> =
  | { rows: Row[] | undefined; sections?: undefined }
  | { sections: Section<Row>[] | undefined; rows?: undefined };

export type ListProps<Row> = Content<Row> & {
  /** Of the action that loads it: `useProgress(requestSearchResults)`. */
  progress: Progress;
  /** The same function at every drawing, from outside the screen or by `useCallback`: else all rows are drawn anew. */
  renderRow: (row: Row) => ReactElement;
  onReload: () => void;
  /** Asks for the next page; leave it out after the last. */
  onMore?: () => void;
  emptyText: string;
  emptyPicture?: ImageSourcePropType;
  /** Below the text of an empty list that can be filled from here. */
  emptyButton?: ReactElement;
  /** Scrolls with the rows, and stands there from the start. */
  header?: ReactElement;
  columns?: number;
  /** For rows that are no cards: a line between them in place of a gap. */
  lined?: boolean;
};

/**
 * Every list of the app. Give it `rows`, or `sections` such as `{ title: 'Floor 12', data: rooms }`:
 * how it loads, refreshes, grows, is empty or fails, it shows by itself. Rows are known by their `id`,
 * where they have one. The page `?gallery=Lists` shows all kinds.
 */
export function List<Row extends object>(props: ListProps<Row>) {
  const { rows, sections, progress, renderRow, onReload, header, columns, lined } = props;
  const entries = useMemo(
    () => (sections ? entriesOf(sections) : rows && entriesOfRows(rows)),
    [rows, sections],
  );
  const paging = usePaging(props);
  useFailureToast(progress, !!entries && !paging.hasMoreFailed);

  const pull = { refreshing: paging.isRefreshing, onRefresh: paging.refresh };
  const isComing = progress === undefined || progress === 'running';
  const inPlaceOfRows = entries ? (
    <Notice picture={props.emptyPicture ?? Images.icons.empty_folder} text={props.emptyText}>
      {props.emptyButton}
    </Notice>
  ) : isComing ? (
    <RowsPlaceholder inSections={'sections' in props} columns={columns} lined={lined} />
  ) : (
    <Failed onRetry={onReload} />
  );

  const renderItem = useCallback(
    ({ index }: { index: number }) =>
      entries ? <ListEntry entry={entries[index]} renderRow={renderRow} lined={lined} /> : null,
    [entries, renderRow, lined],
  );
  return (
    <PullToRefresh {...pull}>
      <FlashList
        {...pull}
        data={entries ?? none}
        keyExtractor={({ key }) => key}
        getItemType={({ title }) => (title === undefined ? 'row' : 'title')}
        renderItem={renderItem}
        numColumns={columns}
        overrideItemLayout={(layout, { title }) => {
          if (title !== undefined) layout.span = columns;
        }}
        ListHeaderComponent={header && <View style={styles.header}>{header}</View>}
        ListEmptyComponent={inPlaceOfRows}
        ListFooterComponent={
          paging.isLoadingMore ? (
            <Loader />
          ) : paging.hasMoreFailed ? (
            <Failed small onRetry={paging.retryMore} />
          ) : undefined
        }
        onEndReached={paging.loadMore}
        onEndReachedThreshold={0.2}
        contentContainerStyle={lined ? styles.rows : styles.cards}
      />
    </PullToRefresh>
  );
}

const none: never[] = [];

const styles = StyleSheet.create({
  cards: { paddingHorizontal: 15, paddingTop: 20, paddingBottom: 8 },
  rows: { paddingHorizontal: 20, paddingVertical: 20 },
  header: { paddingBottom: 16 },
});
