/*
 * Puts the page bar below a list and gives both the same props, so a caller's `placeholder`
 * replaces the default one.
 */
import type { ComponentProps } from 'react';

import { List, type ListProps } from '@/components/lists/List';
import { PageBar } from '@/components/lists/PageBar';
import { RowsPlaceholder } from '@/components/loading/RowsPlaceholder';

/** Spread `usePageTurning` over it. */
export const PagedList = <Row extends object>(
  list: ListProps<Row> & ComponentProps<typeof PageBar>,
) => (
  <>
    <List lined placeholder={rows} {...list} />
    <PageBar {...list} />
  </>
);

/**
 * Read only on render, so it may stand below the component.
 */
const rows = <RowsPlaceholder lined plain />;
