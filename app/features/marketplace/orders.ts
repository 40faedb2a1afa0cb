/*
 * Holds the choices of the product filter, each an id with the key of its text.
 */
import type { FilterChip } from '@/core/overlay-actions';

/** Used when the user has chosen nothing. */
export const LATEST = 'LATEST';

export const CONDITION_CHIPS: FilterChip[] = [
  { id: 'NEW', text: 'marketplace.orders.new' },
  { id: 'USED', text: 'marketplace.orders.used' },
];

/**
 * The id is the value of `order` in the request, as in `order=H2L`.
 */
export const PRICE_ORDER_CHIPS: FilterChip[] = [
  { id: 'L2H', text: 'marketplace.orders.cheapest' },
  { id: 'H2L', text: 'marketplace.orders.dearest' },
];

/**
 * These use the same `order` parameter as the prices, so a request carries one or the other.
 */
export const PUBLISH_ORDER_CHIPS: FilterChip[] = [
  { id: LATEST, text: 'marketplace.orders.newest' },
  { id: 'OLDEST', text: 'marketplace.orders.oldest' },
];
