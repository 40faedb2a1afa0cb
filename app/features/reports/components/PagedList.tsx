import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BottomBar } from '@/components/layout/BottomBar';
import { List, type ListProps } from '@/components/lists/List';
import { Pagination } from '@/components/lists/Pagination';
import { RowsPlaceholder } from '@/components/loading/RowsPlaceholder';

interface Props<Row> extends ListProps<Row> {
  /** The number of pages. */
  head?: number;
  asked: unknown;
  page: number;
  onPage: (page: number) => void;
}

/** Spread `useList` and `usePage` over it. */
export function PagedList<Row extends object>({ head, asked, page, onPage, ...list }: Props<Row>) {
  // Kept while another page of the same query loads, or when that fails.
  const [known, setKnown] = useState({ asked, total: 0 });
  const total = head ?? (known.asked === asked ? known.total : 0);
  if (known.asked !== asked || known.total !== total) setKnown({ asked, total });
  // There may be fewer by now than when the user chose one.
  const last = Math.max(1, head ?? page);
  useEffect(() => {
    if (page > last) onPage(last);
  }, [page, last, onPage]);
  return (
    <View style={styles.room}>
      <List lined placeholder={rows} {...list} />
      {total > 1 && (
        <BottomBar>
          <Pagination
            style={styles.pages}
            totalPages={total}
            currentPage={page}
            onClickLeft={() => onPage(page - 1)}
            onClickRight={() => onPage(page + 1)}
            onClickPage={onPage}
          />
        </BottomBar>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ room: { flex: 1 }, pages: { marginVertical: 0 } });

const rows = <RowsPlaceholder lined plain />;
