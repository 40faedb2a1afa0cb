import { addThousandSeparators, rupiahDigits } from '@/core/format';

/** What is needed to calculate the amounts of a bid. */
export interface Bidding {
  highestBid: number;
  multiplier: number;
  bidders: number;
}

const format = addThousandSeparators;

/** Undefined when the text is not an amount. Pasted text may contain "Rp". */
export const amountOf = (text: string) =>
  /^(rp)?[\s.,]*\d[\d\s.,]*$/i.test(text.trim()) ? Number(rupiahDigits(text)) : undefined;

const multipleAbove = (amount: number, step: number) => amount - (amount % step) + step;

/** The field after typing, with its error. */
export function typeBid(text: string, { highestBid }: Bidding) {
  const amount = amountOf(text);
  if (amount === undefined)
    return { text: text.replaceAll(',', ''), error: 'auction.invalid_format' } as const;
  return {
    text: format(amount),
    error: amount <= highestBid ? ('auction.should_be_higher' as const) : undefined,
  };
}

/** The field after "+". */
export function raiseBid(text: string, { highestBid, multiplier: step }: Bidding) {
  const amount = amountOf(text);
  if (amount === undefined) return format(highestBid + step);
  const from = Math.max(amount, highestBid);
  const keepsRest = from % step === 0 || step % 2 === 0;
  return format(keepsRest ? from + step : multipleAbove(from, step));
}

/** The field after "-". */
export function lowerBid(text: string, { highestBid, multiplier: step, bidders }: Bidding) {
  const amount = amountOf(text);
  // Without bidders the highest bid is the starting amount, and users may bid exactly that.
  if (bidders === 0 && amount === highestBid + step) return format(highestBid);
  if (amount === undefined || amount - highestBid <= step)
    return format(multipleAbove(highestBid, step));
  const keepsRest = amount % step === 0 || step % 2 === 0;
  return format(keepsRest ? amount - step : amount - (amount % step));
}

export const canLower = (text: string, { highestBid, multiplier, bidders }: Bidding) =>
  !['', '0', format(highestBid)].includes(text) &&
  !(bidders > 0 && text === format(highestBid + multiplier));

export const canBid = (text: string, { highestBid, bidders }: Bidding) =>
  bidders === 0 || text !== format(highestBid);

/** The amount to send; undefined when it is not a whole number of steps higher. */
export function bidOf(text: string, { highestBid, multiplier }: Bidding) {
  const amount = amountOf(text);
  return amount !== undefined && (amount - highestBid) % multiplier === 0 ? amount : undefined;
}

/** 25000 gives "25 K", 1500 gives "1.50 K". */
export function shortAmount(amount = 0) {
  if (amount < 1000) return String(amount);
  return `${amount % 1000 === 0 ? amount / 1000 : (amount / 1000).toFixed(2)} K`;
}

/** 2500 gives "2.5 K", yet 1000 stays "1000". */
export const multiplierText = (multiplier: number) =>
  multiplier > 1000 ? `${multiplier / 1000} K` : String(multiplier);
