/** What is asked for when nothing was chosen. */
export const LATEST = 'LATEST';

export const CONDITION_CHIPS = [
  { id: 'NEW', nameEN: 'New', nameID: 'New' },
  { id: 'USED', nameEN: 'Used', nameID: 'Pre-owned' },
];

export const PRICE_ORDER_CHIPS = [
  { id: 'L2H', nameEN: 'Lowest - Highest', nameID: 'Terendah - Tertinggi' },
  { id: 'H2L', nameEN: 'Highest - Lowest', nameID: 'Tertinggi - Terendah' },
];

export const PUBLISH_ORDER_CHIPS = [
  { id: LATEST, nameEN: 'Latest to Oldest', nameID: 'Baru ke Lama' },
  { id: 'OLDEST', nameEN: 'Oldest to Latest', nameID: 'Lama ke Baru' },
];
