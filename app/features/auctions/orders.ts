import type { AuctionOrders } from './types';

export const DEFAULT_ORDERS: AuctionOrders = {
  priceOrder: 'PRICEASC',
  publishOrder: 'PUBLISHEDDESC',
};

export const PRICE_ORDER_CHIPS = [
  { id: 'PRICEASC', nameEN: 'Lowest to Highest', nameID: 'Terendah ke Tertinggi' },
  { id: 'PRICEDESC', nameEN: 'Highest to Lowest', nameID: 'Tertinggi ke Terendah' },
];

export const PUBLISH_ORDER_CHIPS = [
  { id: 'PUBLISHEDASC', nameEN: 'Old to New', nameID: 'Lama ke Baru' },
  { id: 'PUBLISHEDDESC', nameEN: 'New to Old', nameID: 'Baru ke Lama' },
];
