/*
 * Holds the sort orders of the auction list and the filter chips that offer them.
 */
import type { FilterChip } from '@/core/overlay-actions';

import type { AuctionOrders } from './types';

/**
 * Cheapest first and newest first. The list's filter button counts as active once either differs
 * from these.
 */
export const DEFAULT_ORDERS: AuctionOrders = {
  priceOrder: 'PRICEASC',
  publishOrder: 'PUBLISHEDDESC',
};

/**
 * A chip's id is itself the order sent to the backend.
 */
export const PRICE_ORDER_CHIPS: FilterChip[] = [
  { id: 'PRICEASC', text: 'auction.orders.cheapest' },
  { id: 'PRICEDESC', text: 'auction.orders.dearest' },
];

export const PUBLISH_ORDER_CHIPS: FilterChip[] = [
  { id: 'PUBLISHEDASC', text: 'auction.orders.oldest' },
  { id: 'PUBLISHEDDESC', text: 'auction.orders.newest' },
];
