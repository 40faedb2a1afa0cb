import { List, type ListProps } from './List';

/** A list with two cards side by side, for goods and people. */
export const GridInfiniteList = <Row extends object>(props: ListProps<Row>) => (
  <List {...props} columns={2} />
);
