/*
 * Turns short rows into full auctions: some running, some over and some still to come, all dated
 * from today. seedAuction gives each one a rising series of bids from rivals, and seedAuctions
 * then adds a few bids by hand to set up a won and a lost position for "ayu". The bids of an
 * auction must stay ordered from highest to lowest, because highestBid looks only at the first.
 * Each call of seedAuctions builds new objects, so changes to one set do not reach another.
 */
import type { Dayjs } from 'dayjs';

import type { AuctionBidder } from '../../app/features/auctions/types';
import { employees, employeeWith } from './employees';
import { between, day } from './values';

export interface Auction {
  id: string;
  name: string;
  description: string;
  category: string;
  /** The names of files in `pictures/sample/products`. */
  pictures: string[];
  /**
   * Also the amount of the first seeded bid, and what highestBid gives while there are no bids.
   */
  startingBid: number;
  /**
   * The step between bids: seeded bids rise by one to three times this amount.
   */
  multiplier: number;
  published: Dayjs;
  starts: Dayjs;
  ends: Dayjs;
  /** The highest bid stands first. */
  bids: AuctionBidder[];
  /** At this time a colleague bids more than the user. */
  nextAnswer?: Dayjs;
  claim: { name?: string; phoneNumber?: string; address?: string; paymentReceipt?: string };
  isSubmitted: boolean;
}

/**
 * A row is a tuple to keep the tables short. daysLeft counts from today and is negative for an
 * auction that is over. Names after the number of bids are extra pictures, without their ending.
 */
type Seed = [
  id: string,
  name: string,
  category: 'GOLD' | 'SILVER' | 'PLATINUM',
  startingBid: number,
  daysLeft: number,
  bids: number,
  ...morePictures: string[],
];

const running: Seed[] = [
  ['laptop', 'Office Laptop 14 Inch, Year 2022', 'GOLD', 2_500_000, 2, 46, 'headphone'],
  ['chair', 'Ergonomic Work Chair', 'SILVER', 450_000, 1, 7],
  ['monitor', '27 Inch Monitor', 'PLATINUM', 900_000, 3, 12],
  ['scooter', 'Electric Scooter of the Campus Fleet', 'GOLD', 1_200_000, 1, 3],
  ['camera', 'Mirrorless Camera of the Media Team', 'PLATINUM', 3_750_000, 5, 9],
  ['sofa', 'Lobby Sofa, Two Seats', 'SILVER', 600_000, 4, 0],
  ['lamp', 'Desk Lamps, Set of Four', 'SILVER', 120_000, 2, 5],
  ['headphone', 'Conference Headphones, Pack of Five', 'SILVER', 750_000, 6, 0],
  ['teapot', 'Porcelain Tea Set of the Board Room', 'GOLD', 300_000, 3, 8],
  ['console', 'Game Console from the Break Room', 'GOLD', 1_500_000, 7, 15],
  ['guitar', 'Guitar Signed at the Company Concert', 'PLATINUM', 1_000_000, 9, 22],
  ['bicycle', 'Folding Bicycle of the Campus Fleet', 'SILVER', 800_000, 2, 4],
];

/**
 * What follows the hyphen keeps these ids apart from those of running auctions while both share a
 * picture. The lots are computed: "camera" stands at 7, so it becomes "camera-7", Clearance Lot 8,
 * SILVER, starts at 725,000, ended 12 days ago and has 10 bids.
 */
const completed: Seed[] = [
  ['laptop-won', 'Design Laptop 16 Inch, Year 2021', 'PLATINUM', 4_000_000, -1, 11],
  ['phone-old', 'Company Phone, Refurbished', 'SILVER', 700_000, -2, 6],
  ['watch-old', 'Steel Wrist Watch, Long Service Edition', 'GOLD', 950_000, -3, 0],
  ['handbag-old', 'Woven Bag from the Partner Day', 'SILVER', 150_000, -4, 4],
  ...['chair', 'monitor', 'lamp', 'bicycle', 'sofa', 'shoes', 'headphone', 'camera'].map(
    (picture, at): Seed => [
      `${picture}-${at}`,
      `Clearance Lot ${at + 1}: ${picture[0].toUpperCase()}${picture.slice(1)}`,
      at % 2 ? 'SILVER' : 'GOLD',
      200_000 + at * 75_000,
      -5 - at,
      3 + at,
    ],
  ),
];

const coming: Seed[] = [
  ['phone', 'Company Phone, Refurbished', 'SILVER', 650_000, 4, 0],
  ['watch', 'Steel Wrist Watch, Long Service Edition', 'GOLD', 900_000, 6, 0],
  ['shoes', 'Running Shoes of the Company Marathon', 'SILVER', 175_000, 8, 0],
];

/**
 * Leaves out "ayu", so that she has bid only where seedAuctions says so. At least one rival must
 * remain, or picking a bidder below fails.
 */
const rivals = employees.filter(({ id, userType }) => id !== 'ayu' && userType === 'AzureUser');

function seedAuction(seed: Seed, start: Dayjs): Auction {
  const [id, name, category, startingBid, daysLeft, count, ...more] = seed;
  // A laptop at 2,500,000 rises in steps of 50,000, a chair at 450,000 in steps of 10,000.
  const multiplier = startingBid >= 1_000_000 ? 50_000 : 10_000;
  let amount = startingBid;
  // Made from the lowest bid to the highest, because each amount builds on the one before, and
  // then reversed to put the highest first.
  const bids = Array.from({ length: count }, (_, at) => {
    // The length of the name shifts the starting point, so that auctions do not all begin with the
    // same rival. The remainder wraps round when there are more bids than rivals.
    const { id: userId, name: bidder } = rivals[(at + name.length) % rivals.length];
    // The first bid equals the starting bid. With 7 bids the chair therefore ends between 510,000
    // and 630,000.
    if (at > 0) amount += multiplier * between(1, 3, `${id} ${at}`);
    return { userId, name: bidder, bidAmount: amount };
  }).reverse();
  // The first picture is the id up to its first hyphen: "laptop-won" shows laptop.png. Auctions
  // end at 17:00 of their last day.
  return {
    id,
    name,
    category,
    description: `${name}, from the company's own stock. Checked by the facilities team and sold as it is. The winner pays within three days and has it sent home, or collects it from the ground floor of the Kivo Belora Tower on any working day between 09:00 and 16:00.`,
    pictures: [id.replace(/-.*/, ''), ...more].map((picture) => `${picture}.png`),
    startingBid,
    multiplier,
    published: start.subtract(1, 'day'),
    starts: start,
    ends: day(daysLeft, 17),
    bids,
    claim: {},
    isSubmitted: false,
  };
}

export function seedAuctions() {
  // Running auctions began one to four days ago, and those that are over lasted from five days
  // before their last day. The first coming one opens at 23:00 today, the next two in two and four
  // days at 15:00.
  const auctions = [
    ...running.map((seed, at) => seedAuction(seed, day(-1 - (at % 4)))),
    ...completed.map((seed) => seedAuction(seed, day(seed[4] - 5))),
    ...coming.map((seed, at) => seedAuction(seed, at === 0 ? day(0, 23) : day(at * 2, 15))),
  ];
  // Bids one step above the highest and goes to the front, which keeps the order. It does not look
  // at the dates, so it also works on an auction that is over.
  const bidAs = (userId: string, auctionId: string) => {
    const auction = auctions.find(({ id }) => id === auctionId)!;
    const bidAmount = highestBid(auction) + auction.multiplier;
    auction.bids.unshift({ userId, name: employeeWith(userId)!.name, bidAmount });
  };
  // Makes "ayu" the winner of an auction that ended yesterday.
  bidAs('ayu', 'laptop-won');
  bidAs('ayu', 'lamp');
  // Must follow the bid of "ayu" on the same lamp: coming later, it outbids her by 10,000.
  bidAs('bayu', 'lamp');
  return auctions;
}

export const highestBid = ({ bids, startingBid }: Auction) => bids[0]?.bidAmount ?? startingBid;
