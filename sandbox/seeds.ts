import { createHash } from 'node:crypto';

import { now } from '../app/core/clock';
import { envelope } from './backend';

/** Looks like chance, but is the same whole number for the same key each time. */
export const between = (least: number, most: number, key: string) =>
  least + (createHash('md5').update(key).digest().readUInt32BE() % (most - least + 1));

export const oneOf = <Item>(items: readonly Item[], key: string) =>
  items[between(0, items.length - 1, key)];

/** An hour of a day counted from today: yesterday is -1. */
export const day = (distance: number, hour = 9) =>
  now().startOf('day').add(distance, 'day').hour(hour);

/** The page of a list that the query asks for, in an envelope. */
export function paged<Item>(items: Item[], query: Record<string, string>, usualSize = 10) {
  const whole = (text: string, otherwise: number) => Math.max(1, parseInt(text) || otherwise);
  const pageNo = whole(query.pageNo, 1);
  const pageSize = whole(query.pageSize, usualSize);
  return envelope(items.slice((pageNo - 1) * pageSize, pageNo * pageSize), {
    pageNo,
    pageTotal: Math.ceil(items.length / pageSize),
    totalRecord: items.length,
  });
}
