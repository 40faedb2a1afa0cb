import { createHash } from 'node:crypto';

import { now } from '../../app/core/clock';

/** Looks random, but is always the same whole number for the same key. */
export const between = (least: number, most: number, key: string) =>
  least + (createHash('md5').update(key).digest().readUInt32BE() % (most - least + 1));

export const oneOf = <Item>(items: readonly Item[], key: string) =>
  items[between(0, items.length - 1, key)];

/** An hour of a day counted from today: yesterday is -1. */
export const day = (distance: number, hour = 9) =>
  now().startOf('day').add(distance, 'day').hour(hour);
