/*
 * Puts the page buttons of `Pagination` into a bar, or draws nothing when there are fewer than two
 * pages, and drops a press on the page that already shows.
 */
import { StyleSheet } from 'react-native';

import { BottomBar } from '../layout/BottomBar';
import { Pagination } from './Pagination';

interface Props {
  /** Counted from 1. */
  page: number;
  pageTotal: number;
  /**
   * From page 3 the left step gives 2 and the right step 4.
   */
  onPage: (page: number) => void;
}

/** Goes below a list that shows one page at a time. */
export const PageBar = ({ page, pageTotal, onPage }: Props) =>
  pageTotal > 1 && (
    <BottomBar>
      <Pagination
        totalPages={pageTotal}
        currentPage={page}
        onClickLeft={() => onPage(page - 1)}
        onClickRight={() => onPage(page + 1)}
        onClickPage={(chosen) => chosen !== page && onPage(chosen)}
        style={styles.pages}
      />
    </BottomBar>
  );

const styles = StyleSheet.create({ pages: { marginVertical: 0 } });
