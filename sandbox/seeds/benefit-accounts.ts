/*
 * Makes a benefit account for each employee who passes hasBenefits. seedAccount begins with the
 * usual values, lays the employee's entry in seeds over them, and then works out claims, receipts
 * and plan separately. Entries hold claims and plans as functions, so every account gets its own
 * objects to change, and dates are reckoned when the account is made.
 */
import { now } from '../../app/core/clock';
import type {
  ClaimCategory,
  ClaimItem,
  ClaimRelationship,
} from '../../app/features/benefits/claim-types';
import type { InsurancePlan } from '../../app/features/benefits/types';
import { employees, type Employee } from './employees';
import { hasBenefits } from './who-sees-what';
import { between, day } from './values';

/**
 * Used for a whole account as well as for a single claim, and the two may differ: the account of
 * "siti" is REJECTED while one of her claims is VERIFIED.
 */
type Status = 'DRAFT' | 'SUBMITTED' | 'VERIFIED' | 'APPROVED' | 'REJECTED';

/**
 * Omit drops the amount of ClaimItem so that it can be declared anew as a number, ready for sums.
 */
export interface SavedItem extends Omit<ClaimItem, 'amount'> {
  id: string;
  amount: number;
}

export interface Claim {
  category: ClaimCategory;
  status: Status;
  /** Pension and leave have a single item. */
  items: SavedItem[];
  /**
   * Tells why a claim was turned down. In the seeds only a REJECTED claim has one.
   */
  reason?: string;
}

export interface BenefitAccount {
  llpFund: number;
  flexFund: number;
  /** Says whether claims may be made now. */
  isOpen: boolean;
  /** All claims of the year are decided together. */
  status: Status;
  claims: Claim[];
  /** The ids of the receipts that have been uploaded. */
  attachments: Set<string>;
  relationships: ClaimRelationship[];
  leavePrice: number;
  plan: InsurancePlan;
  pin: string;
  /** The id of the item that was claimed last. */
  lastId: number;
}

export const MILLION = 1_000_000;

/**
 * Everything is optional, so an entry names only what differs from the usual account.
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
  // The id of the receipt follows from that of the item: "101" gives "receipt-101". seedAccount
  // later collects these ids as the uploaded attachments.
  const attachmentId = `receipt-${id}`;
  return { id, relationship, name, amount, attachmentName, attachmentId, remarks };
};

/**
 * The same child stands among the relationships in seedAccount, so keep the two names alike.
 */
const raka: [string, string] = ['Child', 'Raka Pratama'];

/** All other employees may claim, have claimed nothing yet, and have the usual plan. */
const seeds: Record<string, Seed | undefined> = {
  ayu: {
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
    // Laid over the usual plan field by field: number, amount and status change, while the start
    // and end of the year stay.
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
    // A travel claim with a receipt and a pension claim without one. The pension item is written
    // out by hand because item() would give it a receipt.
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

function seedAccount({ id, name }: Employee): BenefitAccount {
  const year = now().year();
  // An employee without an entry gets an empty one, so the usual values stand.
  const own = seeds[id] ?? {};
  // Called once, so that the receipts below are taken from the very claims that go into the
  // account.
  const claims = own.claims?.() ?? [];
  // Items without a receipt, such as "202", are sifted out by filter(Boolean) below, so "dimas"
  // ends up with "receipt-201" alone.
  const receipts = claims.flatMap(({ items }) =>
    items.map(({ attachmentId = '' }) => attachmentId),
  );
  // The order matters. The entry is spread after the usual isOpen and status to replace them, but
  // before claims and plan, or its functions would end up in the account instead of their results.
  // The price of leave lies between 550,000 and 950,000 in steps of 50,000. lastId starts at 1000,
  // above the ids of all seeded items, so that counting on from it does not meet them. The plan is
  // merged separately: "rizky" keeps plan 2 and its amount, and only isUpdate turns false.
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
    lastId: 1000,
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
 * Gives a new map at each call. Employees without benefits have no key in it, so looking them up
 * gives undefined.
 */
export const seedAccounts = () =>
  new Map(employees.filter(hasBenefits).map((employee) => [employee.id, seedAccount(employee)]));
