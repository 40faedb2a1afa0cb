import { rupiahDigits } from '@/core/format';

import { numberOf } from './claim-amounts';
import type { ClaimItem } from './claim-types';

export const LONGEST_REMARKS = 300;

/** A line as it is saved: an amount is a number, and spaces around the remarks count for nothing. */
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

/** What is left in the field after a key: digits, of which the first is no zero. */
export const typedAmount = (text: string) => rupiahDigits(text).replace(/^0+/, '');
