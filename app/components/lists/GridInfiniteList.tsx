import { List, type ListProps } from './List';

/** A list with two cards side by side, for goods and people. With `flex: 1` those of a row are equally high. */
export const GridInfiniteList = <Row extends object>(props: ListProps<Row>) => (
  <List {...props} columns={2} />
);
