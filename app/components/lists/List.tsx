import {
  useCallback,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useMemo,
  useRef,
  type ReactElement,
  type Ref,
} from 'react';
import { Platform, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import type { Progress } from '@/core/loading/progress';
import { Images } from '@/core/theme';

import { useReach } from '../layout/Column';
import { useRoomBelow } from '../layout/lower-edge';
import { Failed } from '../loading/Failed';
import { Loader } from '../loading/Loader';
import { Notice } from '../loading/Notice';
import { RowsPlaceholder } from '../loading/RowsPlaceholder';
import { useLate } from '../loading/use-late';
import { prefersReducedMotion } from '../motion/reduced-motion';
import { FlashList } from './FlashList';
import { entriesOf, linesOf } from './list-entries';
import { ListEntry } from './ListEntry';
import { PullToRefresh } from './PullToRefresh';
import { usePaging } from './use-paging';

export interface ListProps<Row> {
  /** Undefined until the first reply: a list that failed is not an empty one. */
  rows: Row[] | undefined;
  /** How far the action is that loads the rows. */
  progress: Progress;
  /** Define it outside the component or by `useCallback`. With a new function, all rows are redrawn. */
  renderRow: (row: Row) => ReactElement;
  /** Which section a row belongs to. A section is headed by its `sectionTitle`, else by its name. */
  sectionOf?: (row: Row) => string | undefined;
  sectionTitle?: (section: string) => string;
  /** Stands before the title of each section. */
  sectionIcon?: ImageSourcePropType;
  /** Makes the titles grey, for what is over. */
  faded?: boolean;
  onReload: () => void;
  /** Something was sent since the rows came. When the newer ones do not, that is said above them. */
  isStale?: boolean;
  /** Asks for the next page; leave it out after the last. */
  onMore?: () => void;
  /** The next page is asked for when the end is this near, in heights of the list: 0.2 when left out. */
  ahead?: number;
  /** Where one page shows at a time: another one begins at its top. */
  page?: number;
  emptyText: string;
  /** Stands in bold above `emptyText`. */
  emptyTitle?: string;
  emptyPicture?: ImageSourcePropType;
  /** Scrolls with the rows, and stands there from the start. */
  header?: ReactElement;
  columns?: number;
  /** Stands there while the first rows load, best a `SkeletonLoader` with their shape. */
  placeholder?: ReactElement;
  /** Draws a line between rows in place of a gap, for those that are no cards. */
  lined?: boolean;
  testID?: string;
  /** `ref.current?.showTop()` scrolls to the first row. */
  ref?: Ref<{ showTop: () => void }>;
}

interface Scrolling {
  scrollToTop: (how: { animated: boolean }) => void;
}

/**
 * Every list of the app: `<List {...useList(requestRooms, { building })} renderRow={…} emptyText={…} />`.
 * How it loads, refreshes, grows, is empty or fails, it shows by itself. Rows are known by their `id`,
 * where they have one. The page `?gallery=Lists` shows all kinds.
 */
export function List<Row extends object>({ ref, ...props }: ListProps<Row>) {
  const { rows, sectionOf, sectionTitle, progress, renderRow, onReload, ...look } = props;
  const { header, columns, lined, testID, sectionIcon, faded } = look;
  // FlashList has columns of its own, but lays lines over each other when a row of another height comes in between.
  const lines = useMemo(
    () => rows && linesOf(entriesOf(rows, sectionOf, sectionTitle), columns),
    [rows, sectionOf, sectionTitle, columns],
  );
  const paging = usePaging(props);
  const drawn = useRef<Scrolling>(null);
  const keep = useCallback((list: Scrolling | null) => void (drawn.current = list), []);
  // A list that is pulled to refresh is at its top: moved now, it would cover an iPhone's spinner.
  const showTop = () =>
    paging.isScrolled() && drawn.current?.scrollToTop({ animated: !prefersReducedMotion() });
  useImperativeHandle(ref, () => ({ showTop }));
  const beginPage = useEffectEvent(showTop);
  useEffect(() => void beginPage(), [props.page]);
  const room = useRoomBelow();
  const reach = useReach();
  const isLeftStale = !!props.isStale && progress !== 'running';
  // A row that has just been deleted may still be among them.
  const isPale = useLate(!!props.isStale && progress === 'running');

  const pull = { refreshing: paging.isRefreshing, onRefresh: paging.refresh };
  const isComing = progress === undefined || progress === 'running';
  const inPlaceOfRows = lines ? (
    <Notice
      picture={props.emptyPicture ?? Images.icons.empty_folder}
      title={props.emptyTitle}
      text={props.emptyText}
    />
  ) : progress === 'idle' ? undefined : isComing ? (
    (props.placeholder ?? (
      <RowsPlaceholder inSections={!!sectionOf} columns={columns} lined={lined} />
    ))
  ) : (
    <Failed onReload={onReload} />
  );

  const renderItem = useCallback(
    ({ index }: { index: number }) => {
      const line = lines?.[index];
      if (!line) return null;
      const looks = { renderRow, lined, sectionIcon, faded };
      if (!columns) return <ListEntry {...looks} entry={line[0]} />;
      return (
        <View style={styles.line}>
          {line.map((entry, at) => (
            <View key={at} style={{ width: entry.title ? '100%' : `${100 / columns}%` }}>
              <ListEntry {...looks} entry={entry} fills />
            </View>
          ))}
        </View>
      );
    },
    [lines, renderRow, lined, sectionIcon, faded, columns],
  );
  return (
    <PullToRefresh {...pull}>
      <FlashList
        {...pull}
        {...besideKeyboard}
        ref={keep}
        testID={testID}
        // Where rows lead nowhere, only the list itself can be reached by the keys.
        overrideProps={focusable}
        style={[reach.scroller, isPale && styles.pale]}
        maintainVisibleContentPosition={movesWithRows}
        data={lines ?? none}
        keyExtractor={([{ key }]) => key}
        getItemType={([{ title }]) => (title === undefined ? 'row' : 'title')}
        renderItem={renderItem}
        ListHeaderComponent={
          <>
            {isLeftStale && <Failed small isStale onReload={onReload} />}
            {header && (
              <View style={[styles.header, !!columns && styles.wideHeader]}>{header}</View>
            )}
          </>
        }
        ListEmptyComponent={inPlaceOfRows}
        ListFooterComponent={
          paging.isLoadingMore ? (
            <Loader />
          ) : paging.hasMoreFailed ? (
            <Failed small onReload={paging.loadMore} />
          ) : undefined
        }
        onScroll={paging.onScroll}
        // Rows that do not fill the list cannot be scrolled: the next page comes by itself.
        onEndReached={paging.reachEnd}
        onEndReachedThreshold={0}
        contentContainerStyle={[
          lined ? styles.rows : styles.cards,
          !!columns && styles.columns,
          reach.content,
          { paddingBottom: (lined ? 20 : 8) + room },
        ]}
      />
    </PullToRefresh>
  );
}

const none: never[] = [];
/** The first tap on a row counts, although the user still types in the search box above. */
const besideKeyboard = {
  keyboardShouldPersistTaps: 'handled',
  // Browsers would take the focus from the search box each time that the rows move.
  keyboardDismissMode: Platform.OS === 'web' ? 'none' : 'on-drag',
} as const;
const focusable = { tabIndex: 0 };
/** Else a row that is added at the top, maybe by the user, would stay out of sight. */
const movesWithRows = { disabled: true };

const styles = StyleSheet.create({
  pale: { opacity: 0.5 },
  cards: { paddingHorizontal: 20, paddingTop: 20 },
  line: { flexDirection: 'row' },
  /** Half of what stands between two columns is on each side of a row. */
  columns: { paddingHorizontal: 15 },
  wideHeader: { paddingHorizontal: 5 },
  rows: { paddingHorizontal: 20, paddingTop: 20 },
  header: { paddingBottom: 16 },
});
