/*
 * Checks whether claims fit into an account's two funds, and changes the account in place when
 * they do. The sums left are not stored: spread works them out from the claims each time, for the
 * checks, the summary and the plan offers. Saving items, a pension or leave ends in save, which
 * checks that the category is open and that the money suffices before it touches the claims.
 * submit then closes the draft, while a plan change alters the flex fund itself.
 */
import { now } from '../../app/core/clock';
import type { ClaimCategory, ClaimItem } from '../../app/features/benefits/claim-types';
import { rp } from '../../app/features/benefits/money';
import type { InsurancePlanOption } from '../../app/features/benefits/types';
import { refuse, Refusal } from '../backend';
import {
  MILLION,
  type BenefitAccount,
  type Claim,
  type SavedItem,
} from '../seeds/benefit-accounts';

const LEAST_PENSION = 250_000;
const MOST_LEAVES = 3;

/**
 * Must stay in order of price, since plansFor tells an upgrade from a reduction by position.
 */
const plans = [
  { plan: '1', amount: 15 * MILLION, price: 2 * MILLION },
  { plan: '2', amount: 25 * MILLION, price: 3.5 * MILLION },
  { plan: '3', amount: 40 * MILLION, price: 5 * MILLION },
  { plan: '4', amount: 60 * MILLION, price: 8 * MILLION },
  { plan: '5', amount: 100 * MILLION, price: 25 * MILLION },
];

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);
const amountOf = ({ items }: Claim) => sum(items.map(({ amount }) => amount));
/**
 * The counter rises even when the save that follows is refused, so numbers may be skipped.
 */
const newId = (account: BenefitAccount) => String((account.lastId += 1));

export const claimOf = ({ claims }: BenefitAccount, category: ClaimCategory) =>
  claims.find((claim) => claim.category === category);

type Amounts = Partial<Record<ClaimCategory, number>>;

/**
 * Relies on one claim per category, as save keeps it; of two, only the later would count.
 */
const amountsOf = ({ claims }: BenefitAccount): Amounts =>
  Object.fromEntries(claims.map((claim) => [claim.category, amountOf(claim)]));

/**
 * Education is paid from the LLP fund first, everything else from the flex fund. When the flex fund is empty,
 * wellness and travel may use up to half of the LLP fund.
 */
function spread({ llpFund, flexFund }: BenefitAccount, amounts: Amounts) {
  // With an LLP fund of 10, a flex fund of 4 and wellness of 6, flex pays 4 and LLP pays 2. That
  // leaves 0 in flex, 8 in LLP and 3 of the half.
  const { EDUCATION = 0, WELLNESS = 0, TRAVEL = 0, PENSION = 0, LEAVE = 0 } = amounts;
  // May fall below zero, which is how checkFunds notices that the flex fund is overdrawn.
  const flex = flexFund - PENSION - LEAVE - Math.max(0, EDUCATION - llpFund);
  const fromFlex = Math.min(WELLNESS + TRAVEL, Math.max(0, flex));
  const fromLlp = WELLNESS + TRAVEL - fromFlex;
  return {
    usage: EDUCATION + WELLNESS + TRAVEL + PENSION + LEAVE,
    flexLeft: flex - fromFlex,
    llpLeft: Math.max(0, llpFund - EDUCATION) - fromLlp,
    /** What is left of the half that wellness and travel may use. */
    halfLeft: llpFund / 2 - fromLlp,
  };
}

/**
 * The remaining fund joins both funds, so it can be above zero while wellness is refused: with LLP
 * 10, flex 0 and wellness 5, 5 remain but the half is used up.
 */
export function fundsOf(account: BenefitAccount) {
  const { llpFund, flexFund } = account;
  const totalFund = llpFund + flexFund;
  const { usage } = spread(account, amountsOf(account));
  return {
    entitlement: { totalFund, llpFund, flexFund, year: now().year() },
    spending: { usage, usageFund: usage, remainingFund: totalFund - usage },
  };
}

/** Refuses a category whose claims would come to `amount` in all. */
function checkFunds(account: BenefitAccount, category: ClaimCategory, amount: number) {
  const before = spread(account, amountsOf(account));
  // The amount takes the place of the category's present total, so callers pass the new total and
  // not the increase.
  const after = spread(account, { ...amountsOf(account), [category]: amount });
  const fits = after.flexLeft >= 0 && after.llpLeft >= 0 && after.halfLeft >= 0;
  if (after.usage > account.llpFund + account.flexFund) refuse(400, 17006);
  // A claim that does not grow passes even when the funds no longer fit, so that it can still be
  // lowered.
  if (fits || amount <= (amountsOf(account)[category] ?? 0)) return;
  if (category === 'EDUCATION') refuse(400, 17006);
  // A pension can fail by pushing others out of the flex fund. With both funds at 10 and wellness
  // at 10, a pension of 6 leaves flex 4 for wellness, and the other 6 exceed the LLP half of 5.
  if (category === 'PENSION' || category === 'LEAVE') refuse(400, 17008);
  if (after.halfLeft >= 0) refuse(400, 17007);
  if (category === 'TRAVEL') refuse(400, 17009);
  // The figures from before the change tell what can still be added: nothing at all here, or the
  // sums named in the message below.
  if (before.flexLeft <= 0 && before.halfLeft <= 0) refuse(400, 17010);
  const left = `${rp(before.flexLeft)} of your Flex Fund and ${rp(before.halfLeft)} of your LLP Fund`;
  refuse(
    400,
    17011,
    `The claim exceeds the remaining funds. There are ${left} left for it. Please reduce the claim value.`,
  );
}

/** `more` is added to what has been claimed; for leave it is all. */
export function checkAmount(account: BenefitAccount, category: ClaimCategory, more: number) {
  const before = category === 'LEAVE' ? 0 : (amountsOf(account)[category] ?? 0);
  // Runs first, so 17005 is reached only if both funds together suffice. With LLP 10, flex 5 and 8
  // claimed, 4 more gives 17005, but 8 more gives 17006.
  checkFunds(account, category, before + more);
  // At this refusal the app asks whether the rest may come from the flex fund.
  if (category === 'EDUCATION' && before + more > account.llpFund) refuse(400, 17005);
}

/**
 * A draft needs the account to be open. A rejected account may be corrected regardless of that,
 * except in categories already verified; a category without a claim counts as not verified.
 */
function checkIsOpen(account: BenefitAccount, category: ClaimCategory) {
  const { isOpen, status } = account;
  const isRejected = status === 'REJECTED' && claimOf(account, category)?.status !== 'VERIFIED';
  if (!isRejected && !(isOpen && status === 'DRAFT'))
    refuse(400, 'The claims cannot be changed now');
}

function save(account: BenefitAccount, category: ClaimCategory, items: SavedItem[]) {
  // Both checks come before any change, so a refusal leaves the claims as they were.
  checkIsOpen(account, category);
  try {
    checkFunds(account, category, sum(items.map(({ amount }) => amount)));
  } catch (error) {
    // Only `checkAmount` gives the exact reason.
    if (error instanceof Refusal && Number(error.envelope.errorCode) > 17009) refuse(400, 17009);
    throw error;
  }
  // Saving turns a rejected claim back into a draft and drops the reason, which lets claimsOf
  // offer the account for sending again.
  const claim = claimOf(account, category);
  if (claim) Object.assign(claim, { items, status: 'DRAFT', reason: undefined });
  else account.claims.push({ category, status: 'DRAFT', items });
}

/** Rows with an id replace what was saved under it, the others are added. */
export function saveItems(account: BenefitAccount, category: ClaimCategory, rows: ClaimItem[]) {
  const isComplete = ({ amount, attachmentId = '', remarks = '' }: ClaimItem) =>
    Number(amount) > 0 &&
    account.attachments.has(attachmentId) &&
    remarks.length > 0 &&
    remarks.length <= 300;
  if (!Array.isArray(rows) || rows.length === 0 || !rows.every(isComplete))
    refuse(400, 'The claim is not complete');
  // A Map keeps the place of a replaced row and puts new ones at the end. Without an earlier claim
  // it starts empty.
  const items = new Map(claimOf(account, category)?.items.map((row) => [row.id, row]));
  for (const row of rows) {
    const id = row.id === undefined ? newId(account) : String(row.id);
    // The check above also lets numeric text through, which sum would join as text instead of
    // adding.
    items.set(id, { ...row, id, amount: Number(row.amount) });
  }
  save(account, category, [...items.values()]);
}

export function savePension(account: BenefitAccount, amount: number) {
  // Written as a negation so that NaN is refused too.
  if (!(amount >= LEAST_PENSION)) refuse(400, 'Too little');
  // The single item replaces any earlier pension, so amounts do not add up over several saves.
  save(account, 'PENSION', [{ id: newId(account), amount }]);
}

export function saveLeaves(account: BenefitAccount, noLeaves: number) {
  if (!(noLeaves >= 1 && noLeaves <= MOST_LEAVES)) refuse(400, `No more than ${MOST_LEAVES} days`);
  const amount = noLeaves * account.leavePrice;
  // The number of days is stored on the item because claimsOf reads it from there.
  save(account, 'LEAVE', [{ id: newId(account), amount, noLeaves }]);
}

/** Without an id the whole category is removed. */
export function remove(account: BenefitAccount, category: ClaimCategory, id?: string) {
  const claim = claimOf(account, category);
  if (!claim || (id && !claim.items.some((row) => row.id === id))) refuse(404, 'No such claim');
  checkIsOpen(account, category);
  claim.items = id ? claim.items.filter((row) => row.id !== id) : [];
  // An empty claim must go, since claimsOf reads the first item of each.
  if (claim.items.length === 0) account.claims = account.claims.filter((other) => other !== claim);
}

export function claimsOf({ status, claims }: BenefitAccount) {
  // A rejected account reads as a draft once none of its claims is rejected any more, and submit
  // relies on this.
  const isRejected = claims.some((claim) => claim.status === 'REJECTED');
  const canBeSent = (status === 'DRAFT' || status === 'REJECTED') && !isRejected;
  return {
    status: canBeSent ? 'DRAFT' : status,
    items: claims.map((claim) => ({
      category: claim.category,
      amount: amountOf(claim),
      status: claim.status,
      noLeaves: claim.items[0].noLeaves,
    })),
  };
}

/** Submitted claims can no longer be changed. */
export function submit(account: BenefitAccount) {
  if (claimsOf(account).status !== 'DRAFT' || account.claims.length === 0)
    refuse(400, 'There is nothing to submit.');
  account.status = 'SUBMITTED';
  // Verified claims keep their status when the account is sent again.
  for (const claim of account.claims) if (claim.status === 'DRAFT') claim.status = 'SUBMITTED';
}

export function plansFor(account: BenefitAccount): InsurancePlanOption[] {
  // The account's plan must be in the list, or reading its price below would throw.
  const own = plans.findIndex(({ plan }) => plan === account.plan.plan);
  const { flexLeft } = spread(account, amountsOf(account));
  const options = plans.map(({ plan, amount, price }, at) => {
    const difference = price - plans[own].price;
    return {
      id: at + 1,
      plan,
      amount,
      // The cheapest plan is no longer available, but still listed.
      type: at > own ? 'upgrade' : at === 0 ? 'downgrade' : 'reduction',
      additionalAmount: Math.abs(difference),
      isSufficient: difference > flexLeft,
    } as const;
  });
  // Filtered last, so that ids still follow the positions in the full list.
  return options.filter((_, at) => at !== own);
}

/** The change is paid from the flex fund, or back to it, at once. The plan itself follows some days later. */
export function changePlan(account: BenefitAccount, wanted: string) {
  const option = plansFor(account).find(({ plan }) => String(plan) === wanted);
  const { requestStatus, isUpdate } = account.plan;
  const canChange = isUpdate && !requestStatus;
  if (!canChange || !option || option.isSufficient || option.type === 'downgrade')
    refuse(400, 'This plan cannot be had');
  const { type, additionalAmount = 0 } = option;
  // Going from plan 3 to plan 2 adds 1.5 million to the flex fund, and the way back takes as much.
  account.flexFund += type === 'upgrade' ? -additionalAmount : additionalAmount;
  // Either of the last two values is enough to block a second change.
  Object.assign(account.plan, { status: 'IN-PROGRESS', requestStatus: 1, isUpdate: false });
}
