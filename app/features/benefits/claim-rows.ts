import { rupiahDigits } from '@/core/format';

import { numberOf } from './claim-amounts';
import type { ClaimItem } from './claim-types';

export const LONGEST_REMARKS = 300;

/** A line as it is saved: the amount as a number, and the remarks without spaces around them. */
export const saveable = (item: ClaimItem): ClaimItem => ({
  ...item,
  amount: numberOf(item.amount),
  remarks: (item.remarks ?? '').trim(),
});

export function isComplete({ amount = '', attachmentId, remarks = '' }: ClaimItem) {
  const words = remarks.trim();
  const hasAmount = /^[1-9]/.test(String(amount));
  return hasAmount && !!attachmentId && !!words && words.length <= LONGEST_REMARKS;
}

export const areSame = (items: ClaimItem[], others: ClaimItem[]) =>
  JSON.stringify(items.map(saveable)) === JSON.stringify(others.map(saveable));

/** Keeps only the digits of the typed text, without leading zeros. */
export const typedAmount = (text: string) => rupiahDigits(text).replace(/^0+/, '');
