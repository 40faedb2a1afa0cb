import type { ClaimFormCategory, ClaimItem } from './claim-types';
import type { FundEntitlement } from './types';

/** Commas before every three digits of each run of digits: "1234" gives "1,234". */
const grouped = (text: string) => text.replace(/\B(?=(\d{3})+(?!\d))/g, ',');

/** Writes an amount that is shown. */
export const textThousandSeparator = (value: number | string = 0) => grouped(String(value));
/** Writes an amount within a styled sentence, where no line may end after "Rp". */
export const boldAmount = (value?: number) => `<b>Rp\u00a0${textThousandSeparator(value)}</b>`;
/** Writes an amount that is being typed: whatever else stands between its digits goes. */
export const thousandSeparator = (value: number | string = '') =>
  grouped(String(value).replace(/\D/g, ''));

export const numberOf = (amount: number | string = 0) =>
  Number(String(amount).replaceAll(',', '')) || 0;

export const totalOf = (items: Pick<ClaimItem, 'amount'>[]) =>
  items.reduce((total, { amount }) => total + numberOf(amount), 0);

/** What the claim takes from the funds beyond what it took before. */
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

/** Undefined for a code that explains nothing. */
export const refusalOf = (errorCode = 0) => refusals[errorCode];

interface Checked {
  type: ClaimFormCategory;
  errorCode?: number;
  /** What has been added to the claim; below zero when it has become less. */
  change: number;
  entitlement?: FundEntitlement;
}

/** What the amount check leads to. Education is judged by the app itself, whatever the server says. */
export function judge({ type, errorCode, change, entitlement = {} }: Checked): Verdict {
  if (type !== 'EDUCATION') return refusalOf(errorCode) ?? 'confirm';
  const { totalFund = 0, llpFund = 0 } = entitlement;
  if (change > totalFund) return 'totalExceeded';
  return change > Math.max(0, llpFund) ? 'confirmFlex' : 'confirm';
}
