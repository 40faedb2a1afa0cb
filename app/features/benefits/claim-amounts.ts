import type { ClaimFormCategory, ClaimItem } from './claim-types';
import type { FundEntitlement } from './types';

/** "1234" gives "1,234", also within a longer text. */
const grouped = (text: string) => text.replace(/\B(?=(\d{3})+(?!\d))/g, ',');

/** Formats an amount for display. */
export const textThousandSeparator = (value: number | string = 0) => grouped(String(value));
/** Formats an amount within a styled sentence, with no line break after "Rp". */
export const boldAmount = (value?: number) => `<b>Rp\u00a0${textThousandSeparator(value)}</b>`;
/** Formats an amount while the user types: everything but digits is removed. */
export const thousandSeparator = (value: number | string = '') =>
  grouped(String(value).replace(/\D/g, ''));

export const numberOf = (amount: number | string = 0) =>
  Number(String(amount).replaceAll(',', '')) || 0;

export const totalOf = (items: Pick<ClaimItem, 'amount'>[]) =>
  items.reduce((total, { amount }) => total + numberOf(amount), 0);

/** How much more the claim takes from the funds than before. */
export const increase = (total: number, earlier: number) => Math.max(0, total - earlier);

export type Verdict =
  | 'confirm'
  /** Education beyond the LLP fund: the flex fund pays the rest. */
  | 'confirmFlex'
  | 'totalExceeded'
  | 'flexExceeded'
  | 'halfExceeded'
  | 'llpInsufficient'
  | 'usedUp'
  | 'flexAndHalfExceeded';

const refusals: Record<number, Verdict | undefined> = {
  17006: 'totalExceeded',
  17007: 'llpInsufficient',
  17008: 'flexExceeded',
  17009: 'halfExceeded',
  17010: 'usedUp',
  17011: 'flexAndHalfExceeded',
};

/** Undefined for a code that has no explanation here. */
export const refusalOf = (errorCode = 0) => refusals[errorCode];

interface Checked {
  type: ClaimFormCategory;
  errorCode?: number;
  /** By how much the claim grows; negative when it shrinks. */
  change: number;
  entitlement?: FundEntitlement;
}

/** The result of the amount check. For education the app decides by itself, whatever the server says. */
export function judge({ type, errorCode, change, entitlement = {} }: Checked): Verdict {
  if (type !== 'EDUCATION') return refusalOf(errorCode) ?? 'confirm';
  const { totalFund = 0, llpFund = 0 } = entitlement;
  if (change > totalFund) return 'totalExceeded';
  return change > Math.max(0, llpFund) ? 'confirmFlex' : 'confirm';
}
