/*
 * Keeps the benefit accounts in memory and applies the rules for claims, funds and insurance
 * plans. A caller gets an account from `of` and hands it to the other methods, which change it in
 * place. Each way of saving builds the full list of a category's items and passes it to `save`,
 * which checks that changes are allowed and that the funds suffice before it stores anything. What
 * has been used or is left is not stored but worked out from the claims by `spread`. Whatever
 * breaks a rule throws a `Refusal`.
 */
import { now } from '../app/core/clock';
import { rp } from '../app/features/benefits/money';
import type {
  ClaimCategory,
  ClaimItem,
  ClaimRelationship,
  ItemCategory,
} from '../app/features/benefits/claim-types';
import type { InsurancePlan, InsurancePlanOption } from '../app/features/benefits/types';
import { Refusal } from './backend';
import { employees, type Employee } from './employees';
import { between, day } from './seeds';
import { shared } from './shared';

/**
 * Used for single claims and for the account as a whole. The methods here set only DRAFT and
 * SUBMITTED; REJECTED and VERIFIED come from the seeds.
 */
type Status = 'DRAFT' | 'SUBMITTED' | 'VERIFIED' | 'APPROVED' | 'REJECTED';

interface SavedItem extends Omit<ClaimItem, 'amount'> {
  id: string;
  amount: number;
}

interface Claim {
  category: ClaimCategory;
  status: Status;
  /** Of pension and leave a single one. */
  items: SavedItem[];
  /**
   * Why the claim was rejected; saving the claim again clears it.
   */
  reason?: string;
}

export interface BenefitAccount {
  /**
   * The full fund: claims are not deducted from it.
   */
  llpFund: number;
  flexFund: number;
  /** Claims may be made now. */
  isOpen: boolean;
  /** Of all claims of the year together. */
  status: Status;
  /**
   * At most one for each category, and none without items, which `claims` relies on when it reads
   * the first item.
   */
  claims: Claim[];
  /** The ids of the receipts that it holds. */
  attachments: Set<string>;
  relationships: ClaimRelationship[];
  /**
   * For one day of leave.
   */
  leavePrice: number;
  plan: InsurancePlan;
  pin: string;
}

const MILLION = 1_000_000;
const LEAST_PENSION = 250_000;
const MOST_LEAVES = 3;

/**
 * Sorted from the cheapest to the dearest. The position decides whether a change is an upgrade,
 * and gives the option its id.
 */
const insurancePlans = [
  { plan: '1', amount: 15 * MILLION, price: 2 * MILLION },
  { plan: '2', amount: 25 * MILLION, price: 3.5 * MILLION },
  { plan: '3', amount: 40 * MILLION, price: 5 * MILLION },
  { plan: '4', amount: 60 * MILLION, price: 8 * MILLION },
  { plan: '5', amount: 100 * MILLION, price: 25 * MILLION },
];

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);
const amountOf = ({ items }: Claim) => sum(items.map(({ amount }) => amount));
const claimOf = ({ claims }: BenefitAccount, category: ClaimCategory) =>
  claims.find((claim) => claim.category === category);

/** "Education", "LEAVE", "Leaves": the app writes them in several ways. */
export function categoryOf(text: string): ClaimCategory {
  // "Leaves" becomes "LEAVES" and then "LEAVE"; "LEAVE" has no S to lose and stays.
  const wanted = text.toUpperCase().replace('LEAVES', 'LEAVE');
  const categories: ClaimCategory[] = ['EDUCATION', 'WELLNESS', 'TRAVEL', 'PENSION', 'LEAVE'];
  const found = categories.find((category) => category === wanted);
  if (!found) throw new Refusal(400, undefined, `No category ${text}`);
  return found;
}

type Amounts = Partial<Record<ClaimCategory, number>>;

/**
 * A second claim of the same category would overwrite the first here, so there must be one at
 * most.
 */
const amountsOf = ({ claims }: BenefitAccount): Amounts =>
  Object.fromEntries(claims.map((claim) => [claim.category, amountOf(claim)]));

/**
 * Education is paid from the LLP fund first, and everything else from the flex fund. What that does not cover
 * of wellness and travel may take up to half of the LLP fund.
 */
function spread({ llpFund, flexFund }: BenefitAccount, amounts: Amounts) {
  const { EDUCATION = 0, WELLNESS = 0, TRAVEL = 0, PENSION = 0, LEAVE = 0 } = amounts;
  // With 12 million LLP, 18 million flex, a pension of 10 and wellness of 12, flex is 8 and pays
  // 8; the other 4 come from the LLP fund. That leaves 8 of it, and 2 of the half. A negative
  // result is kept, as the sign of an overdrawn fund.
  const flex = flexFund - PENSION - LEAVE - Math.max(0, EDUCATION - llpFund);
  const fromFlex = Math.min(WELLNESS + TRAVEL, Math.max(0, flex));
  const fromLlp = WELLNESS + TRAVEL - fromFlex;
  return {
    usage: EDUCATION + WELLNESS + TRAVEL + PENSION + LEAVE,
    flexLeft: flex - fromFlex,
    llpLeft: Math.max(0, llpFund - EDUCATION) - fromLlp,
    /** Of the half that wellness and travel may take. */
    halfLeft: llpFund / 2 - fromLlp,
  };
}

/** Refuses a category whose claims would come to `amount` in all. */
function checkFunds(account: BenefitAccount, category: ClaimCategory, amount: number) {
  const before = spread(account, amountsOf(account));
  // The amount takes the place of the category's old total, so callers pass the whole sum, not the
  // increase.
  const after = spread(account, { ...amountsOf(account), [category]: amount });
  const fits = after.flexLeft >= 0 && after.llpLeft >= 0 && after.halfLeft >= 0;
  if (after.usage > account.llpFund + account.flexFund) throw new Refusal(400, 17006);
  // A category that does not grow passes even if one fund is short, so that it can still be
  // reduced.
  if (fits || amount <= (amountsOf(account)[category] ?? 0)) return;
  if (category === 'EDUCATION') throw new Refusal(400, 17006);
  if (category === 'PENSION' || category === 'LEAVE') throw new Refusal(400, 17008);
  if (after.halfLeft >= 0) throw new Refusal(400, 17007);
  if (category === 'TRAVEL') throw new Refusal(400, 17009);
  // Nothing was left for wellness even before this claim. Otherwise the refusal below tells how
  // much there was.
  if (before.flexLeft <= 0 && before.halfLeft <= 0) throw new Refusal(400, 17010);
  const left = `${rp(before.flexLeft)} of your Flex Fund and ${rp(before.halfLeft)} of your LLP Fund`;
  throw new Refusal(
    400,
    17011,
    `The claim exceeds the remaining funds. There are ${left} left for it. Please reduce the claim value.`,
  );
}

function checkIsOpen(account: BenefitAccount, category: ClaimCategory) {
  const { isOpen, status } = account;
  // After a rejection, `isOpen` does not count: a category can be changed unless its claim is
  // verified, and a new one can be added.
  const isRejected = status === 'REJECTED' && claimOf(account, category)?.status !== 'VERIFIED';
  if (!isRejected && !(isOpen && status === 'DRAFT'))
    throw new Refusal(400, undefined, 'The claims cannot be changed now');
}

function save(account: BenefitAccount, category: ClaimCategory, items: SavedItem[]) {
  checkIsOpen(account, category);
  try {
    checkFunds(account, category, sum(items.map(({ amount }) => amount)));
  } catch (error) {
    // Only the check before it tells these two apart.
    const isMore = error instanceof Refusal && Number(error.envelope.errorCode) > 17009;
    // Turns 17010 and 17011 into 17009. A refusal without a code gives NaN, which is not greater,
    // and passes unchanged.
    throw isMore ? new Refusal(400, 17009) : error;
  }
  const claim = claimOf(account, category);
  // A rejected claim becomes a draft again, which is what lets the account be submitted once more.
  if (claim) Object.assign(claim, { items, status: 'DRAFT', reason: undefined });
  else account.claims.push({ category, status: 'DRAFT', items });
}

function seedAccount({ id, name }: Employee): BenefitAccount {
  const year = now().year();
  const own = seeds[id] ?? {};
  const claims = own.claims?.() ?? [];
  // Items without a receipt, such as a pension, give an empty id, which is filtered out below.
  const receipts = claims.flatMap(({ items }) =>
    items.map(({ attachmentId = '' }) => attachmentId),
  );
  // The order matters: `own` overrides the defaults, but its `claims` and `plan` are functions, so
  // the real values must come after it.
  return {
    llpFund: 12 * MILLION,
    flexFund: 18 * MILLION,
    isOpen: true,
    status: 'DRAFT',
    relationships: [
      { code: 3, codeName: 'Child', name: 'Raka Pratama', hasName: true },
      { code: 1, codeName: 'Employee', name, hasName: true },
      { code: 2, codeName: 'Spouse', name: 'Arif Pratama', hasName: true },
      { code: 4, codeName: 'Second Child', hasName: false },
    ],
    leavePrice: between(11, 19, id) * 50_000,
    pin: String(between(1000, 9999, `benefits ${id}`)),
    ...own,
    claims,
    attachments: new Set(receipts.filter(Boolean)),
    plan: {
      plan: '2',
      totalAmount: 25 * MILLION,
      startDate: `${year}-01-01`,
      endDate: `${year}-12-31`,
      status: '',
      requestStatus: 0,
      isUpdate: true,
      ...own.plan?.(),
    },
  };
}

/**
 * Claims and plan are functions, so that each call makes fresh objects, which the account may then
 * change.
 */
interface Seed extends Partial<Pick<BenefitAccount, 'isOpen' | 'status'>> {
  claims?: () => Claim[];
  plan?: () => InsurancePlan;
}

const item = (
  id: string,
  [relationship, name]: [string, string],
  amount: number,
  attachmentName: string,
  remarks: string,
): SavedItem => {
  const attachmentId = `receipt-${id}`;
  return { id, relationship, name, amount, attachmentName, attachmentId, remarks };
};

/**
 * The type keeps this a pair; inferred, it would be a plain array, which `item` does not accept.
 */
const raka: [string, string] = ['Child', 'Raka Pratama'];

/** Who is not named here may claim, has claimed nothing yet, and has the usual plan. */
const seeds: Record<string, Seed | undefined> = {
  ayu: {
    // Education comes to 5.35 million and leaves 6.65 of the LLP fund. Wellness takes 1.2 from the
    // flex fund and leaves 16.8.
    claims: () => [
      {
        category: 'EDUCATION',
        status: 'DRAFT',
        items: [
          item('101', raka, 4_500_000, 'school-fee-january.pdf', 'School fee, first term'),
          item('102', raka, 850_000, 'books.jpg', 'Books and uniform'),
        ],
      },
      {
        category: 'WELLNESS',
        status: 'DRAFT',
        items: [
          item(
            '103',
            ['Employee', 'Ayu Lestari'],
            1_200_000,
            'gym-membership.pdf',
            'Gym membership, half a year',
          ),
        ],
      },
    ],
    plan: () => ({
      plan: '3',
      totalAmount: 40 * MILLION,
      status: 'APPROVED',
      updatedDateTime: day(-48).format('YYYY-MM-DD HH:mm:ss'),
    }),
  },
  dimas: {
    isOpen: false,
    status: 'SUBMITTED',
    // The account is closed and submitted, so any change to these claims is refused.
    claims: () => [
      {
        category: 'TRAVEL',
        status: 'SUBMITTED',
        items: [
          item(
            '201',
            ['Employee', 'Dimas Nugroho'],
            6_300_000,
            'flight-and-hotel.pdf',
            'Family trip to Lombok',
          ),
        ],
      },
      { category: 'PENSION', status: 'SUBMITTED', items: [{ id: '202', amount: 2 * MILLION }] },
    ],
    plan: () => ({ status: 'IN-PROGRESS', requestStatus: 1, isUpdate: false }),
  },
  siti: {
    status: 'REJECTED',
    // Travel can be claimed again, wellness is verified and fixed. The account counts as rejected
    // until the travel claim is saved anew or removed.
    claims: () => [
      {
        category: 'TRAVEL',
        status: 'REJECTED',
        reason: 'The receipt does not show the date of the journey. Please upload a complete one.',
        items: [
          item(
            '301',
            ['Employee', 'Siti Rahmawati'],
            2_750_000,
            'train-tickets.jpg',
            'Train to Yogyakarta and back',
          ),
        ],
      },
      {
        category: 'WELLNESS',
        status: 'VERIFIED',
        items: [
          item(
            '302',
            ['Employee', 'Siti Rahmawati'],
            900_000,
            'swimming-course.pdf',
            'Swimming course',
          ),
        ],
      },
    ],
  },
  rizky: { isOpen: false, plan: () => ({ isUpdate: false }) },
};

/** One account for each employee who has joined the programme. Every figure of it comes from here. */
export const benefitAccounts = shared(() => {
  const accounts = new Map(
    employees
      .filter(({ id, partnerName }) => id !== 'putri' && !partnerName)
      .map((employee) => [employee.id, seedAccount(employee)]),
  );
  let saved = 1000;
  // One counter for all accounts, starting at 1001, above the ids of the seeded items.
  const nextId = () => String((saved += 1));

  return {
    of({ id }: Employee) {
      const account = accounts.get(id);
      // Employees left out above, such as those with a partner name, end here.
      if (!account) throw new Refusal(400, 0, 'employeId not register in benova');
      return account;
    },

    funds(account: BenefitAccount) {
      const { llpFund, flexFund } = account;
      const totalFund = llpFund + flexFund;
      const { usage } = spread(account, amountsOf(account));
      return {
        entitlement: { totalFund, llpFund, flexFund, year: now().year() },
        spending: { usage, usageFund: usage, remainingFund: totalFund - usage },
      };
    },

    /** `more` is added to what has been claimed; of leave it is all. */
    checkAmount(account: BenefitAccount, category: ClaimCategory, more: number) {
      const before = category === 'LEAVE' ? 0 : (amountsOf(account)[category] ?? 0);
      checkFunds(account, category, before + more);
      // No refusal: the rest comes from the flex fund, which the app asks about.
      if (category === 'EDUCATION' && before + more > account.llpFund)
        throw new Refusal(400, 17005);
    },

    /** Those with an id replace what was saved under it, the others are added. */
    saveItems(account: BenefitAccount, category: ItemCategory, rows: ClaimItem[]) {
      const isComplete = ({ amount, attachmentId = '', remarks = '' }: ClaimItem) =>
        Number(amount) > 0 &&
        account.attachments.has(attachmentId) &&
        remarks.length > 0 &&
        remarks.length <= 300;
      // One incomplete row refuses them all before anything changes. The length is tested too,
      // because `every` is true for an empty list.
      if (!Array.isArray(rows) || rows.length === 0 || !rows.every(isComplete))
        throw new Refusal(400, undefined, 'The claim is not complete');
      // A map keeps the order of its keys, so a replaced item stays in its place and new ones go
      // to the end.
      const items = new Map(claimOf(account, category)?.items.map((row) => [row.id, row]));
      for (const row of rows) {
        // Ids are compared as text, so a number sent by the app still finds its item.
        const id = row.id === undefined ? nextId() : String(row.id);
        items.set(id, { ...row, id, amount: Number(row.amount) });
      }
      save(account, category, [...items.values()]);
    },

    savePension(account: BenefitAccount, amount: number) {
      // Written as a negation so that NaN is refused too.
      if (!(amount >= LEAST_PENSION)) throw new Refusal(400, undefined, 'Too little');
      save(account, 'PENSION', [{ id: nextId(), amount }]);
    },

    saveLeaves(account: BenefitAccount, noLeaves: number) {
      if (!(noLeaves >= 1 && noLeaves <= MOST_LEAVES))
        throw new Refusal(400, undefined, `No more than ${MOST_LEAVES} days`);
      // Replaces the leave claimed before: 3 days at 600,000 make 1,800,000 in all, whatever was
      // saved earlier.
      save(account, 'LEAVE', [{ id: nextId(), amount: noLeaves * account.leavePrice, noLeaves }]);
    },

    /** Without an id the whole category. */
    remove(account: BenefitAccount, category: ClaimCategory, id?: string) {
      const claim = claimOf(account, category);
      if (!claim || (id && !claim.items.some((row) => row.id === id)))
        throw new Refusal(404, undefined, 'No such claim');
      checkIsOpen(account, category);
      claim.items = id ? claim.items.filter((row) => row.id !== id) : [];
      // An emptied claim must go, since `claims` reads the first item of each.
      if (claim.items.length === 0)
        account.claims = account.claims.filter((other) => other !== claim);
    },

    claims({ status, claims }: BenefitAccount) {
      const isRejected = claims.some((claim) => claim.status === 'REJECTED');
      // A rejected account can be sent again as soon as none of its claims is rejected any more,
      // and is then told as a draft.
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
    },

    /** From then on nothing of it can be changed. */
    submit(account: BenefitAccount) {
      // Uses `this`, so it has to be called on the object itself.
      if (this.claims(account).status !== 'DRAFT' || account.claims.length === 0)
        throw new Refusal(400, undefined, 'There is nothing to submit.');
      account.status = 'SUBMITTED';
      // Verified claims keep their status; only the drafts are handed in.
      for (const claim of account.claims) if (claim.status === 'DRAFT') claim.status = 'SUBMITTED';
    },

    insurancePlans(account: BenefitAccount): InsurancePlanOption[] {
      const own = insurancePlans.findIndex(({ plan }) => plan === account.plan.plan);
      const { flexLeft } = spread(account, amountsOf(account));
      return insurancePlans
        .map(({ plan, amount, price }, at) => {
          // Positive for a dearer plan: from plan 3 to 4 it is 8 - 5 = 3 million. `isSufficient`
          // is true when this exceeds what is left of the flex fund, and `changePlan` then
          // refuses.
          const difference = price - insurancePlans[own].price;
          // The cheapest one cannot be had any more, but is told all the same.
          const type = at > own ? 'upgrade' : at === 0 ? 'downgrade' : 'reduction';
          const additionalAmount = Math.abs(difference);
          return {
            id: at + 1,
            plan,
            amount,
            type,
            additionalAmount,
            isSufficient: difference > flexLeft,
          };
        })
        .filter(({ plan }) => plan !== account.plan.plan);
    },

    /** Paid from the flex fund, or back to it, at once; the plan itself changes some days later. */
    changePlan(account: BenefitAccount, wanted: string) {
      // The present plan is not among the options, so asking for it is refused like an unknown
      // one.
      const option = this.insurancePlans(account).find(({ plan }) => String(plan) === wanted);
      const { requestStatus, isUpdate } = account.plan;
      if (
        !option ||
        option.isSufficient ||
        option.type === 'downgrade' ||
        requestStatus ||
        !isUpdate
      )
        throw new Refusal(400, undefined, 'This plan cannot be had');
      const { type, additionalAmount = 0 } = option;
      // From plan 3, an upgrade to 4 takes 3 million from the fund, and a reduction to 2 gives 1.5
      // million back.
      account.flexFund += type === 'upgrade' ? -additionalAmount : additionalAmount;
      // The plan's number stays as it is. The new status keeps a second change from being accepted
      // meanwhile.
      Object.assign(account.plan, { status: 'IN-PROGRESS', requestStatus: 1, isUpdate: false });
    },
  };
});
