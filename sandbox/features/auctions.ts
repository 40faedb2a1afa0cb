/*
 * Runs the auctions from the first bid to the winner's receipt, on one list that bidding and
 * claiming share. The bids of an auction stand newest first, so bids[0] is the leader and, once it
 * is over, the winner. Neither the status nor a rival's answer needs a timer: statusOf works the
 * status out from the clock, and find places an answer that is due when an auction is looked up by
 * its id. A winner uploads a receipt first and submits the claim after that.
 */
import { now } from '../../app/core/clock';
import type { AuctionStatus, Claim } from '../../app/features/auctions/types';
import { envelope, paged, refuse, withoutSignIn, type Backend, type Call } from '../backend';
import { highestBid, seedAuctions, type Auction } from '../seeds/auctions';
import { sendPicture } from '../send-picture';
import { createUploads, type Form } from '../uploads';

const tabs = ['ONGOING', 'UPCOMING', 'COMPLETED', 'MY_BIDS'] as const;
/** This auction ends a few minutes after auctions are first loaded, so that it can be won. */
const LAST_MINUTES = 'scooter';
/** A colleague bids more this many minutes after the user's bid. */
const MINUTES_TO_ANSWER = 2;

export default (): Backend => {
  // Both halves must get the same array, or a won auction would be unknown to claiming.
  const auctions = seedAuctions();
  return { ...bidding(auctions), ...claiming(auctions) };
};

function bidding(auctions: Auction[]): Backend {
  // One flag for all users: whoever asks for the counts first sets the end for everybody.
  let isWatched = false;
  // MY_BIDS goes by who has bid, whatever the status, so an auction can count there and under its
  // status too. The filter makes a new array, which lets the list be sorted without reordering the
  // shared one.
  const under = (status: string, userId: string) =>
    auctions.filter((auction) =>
      status === 'MY_BIDS'
        ? auction.bids.some((each) => each.userId === userId)
        : statusOf(auction) === status,
    );

  return {
    'GET /myauction/count-status': ({ employee }) => {
      // Has to come before the counting below, so that the counts already go by the new end. Later
      // calls leave the end alone; otherwise it would move away each time.
      if (!isWatched) find(auctions, LAST_MINUTES).ends = now().add(4, 'minute');
      isWatched = true;
      return envelope(tabs.map((status) => ({ status, value: under(status, employee.id).length })));
    },
    'GET /myauction': ({ query, employee }) =>
      paged(
        under(query.status, employee.id)
          .sort(orderOf(query))
          .map((auction) => summaryOf(auction, employee.id)),
        query,
      ),
    'GET /myauction/:id': ({ params, query, employee }) => {
      const auction = find(auctions, params.id);
      // The bidders are what is paged here. Their data is renamed, because the reply puts the
      // auction itself under data and keeps only the rest of the page beside it.
      const { data: bidders, ...page } = paged(
        auction.bids.map(({ userId, name, bidAmount }) => ({ userId, name, bidAmount })),
        query,
        20,
      );
      const { description, multiplier, pictures } = auction;
      // The first picture is left out, since the summary already has it as its image.
      const more = { description, multiplier, additionalImages: pictures.slice(1), bidders };
      return { ...page, data: { ...summaryOf(auction, employee.id), ...more } };
    },
    'POST /myauction/:id/bid': ({ params, body, employee }: Call<{ amount: number }>) => {
      const auction = find(auctions, params.id);
      const { amount } = body;
      const highest = highestBid(auction);
      if (statusOf(auction) !== 'ONGOING') refuse(400, 50020, 'It has ended.');
      if (!Number.isInteger(amount)) refuse(400, 50011, 'This is no amount.');
      // The leader cannot raise their own bid; somebody else has to bid in between.
      if (auction.bids[0]?.userId === employee.id)
        refuse(400, 50010, 'Nobody has bid more than you.');
      // Once there are bids, an equal amount is too little; the very first bid may equal the
      // figure from highestBid. With a bid of 500 on top, 500 is refused and 501 is taken.
      if (auction.bids.length > 0 ? amount <= highest : amount < highest)
        refuse(400, 50012, 'Somebody has bid more.');
      // Goes to the front, as the leader is read from bids[0] everywhere.
      auction.bids.unshift({ userId: employee.id, name: employee.name, bidAmount: amount });
      // The auction of the last minutes gets no answer, so the user's bid stays on top until it
      // ends.
      if (auction.id !== LAST_MINUTES) auction.nextAnswer = now().add(MINUTES_TO_ANSWER, 'minute');
      return envelope();
    },
    'GET /auction/image/:file': withoutSignIn(({ params, reply }) =>
      sendPicture(reply, `sample/products/${params.file}`),
    ),
  };
}

/** The winner of an auction enters the address for the delivery, and uploads the receipt. */
function claiming(auctions: Auction[]): Backend {
  const receipts = createUploads({ types: ['image/', 'application/pdf'] });
  // Guards the routes that change a claim: the auction must be over and its leading bid the
  // caller's. An auction without bids is refused as well.
  function findWon({ params, employee }: Call) {
    const auction = find(auctions, params.id);
    if (statusOf(auction) !== 'COMPLETED' || auction.bids[0]?.userId !== employee.id)
      refuse(403, 'Somebody else has won this auction.');
    return auction;
  }

  return {
    'GET /myauction/:id/winner': ({ params, employee }) => {
      const { id, name, bids, claim, isSubmitted } = find(auctions, params.id);
      const [winner] = bids;
      // Without bids there is nobody to name, so only the auction is told.
      if (!winner) return envelope({ auction: { id, name } });
      const isWinner = winner.userId === employee.id;
      return envelope({
        winnerUserId: winner.userId,
        name: winner.name,
        winnerBidAmount: winner.bidAmount,
        isWinner,
        isSubmitted,
        auction: { id, name },
        // Only the winner may see the address and the payment.
        ...(isWinner && {
          phoneNumber: employee.mobilePhone,
          address: `${employee.address}, ${employee.city}`,
          bankInfo: { accountName: 'PT Kivo Belora, Auctions', accountNumber: '1220 0099 8877' },
          ...claim,
        }),
      });
    },
    'POST /myauction/pay-receipt/:id/image': (call: Call<Form>) => {
      // Checks the winner before the file is kept, so a refused call leaves no upload behind.
      const auction = findWon(call);
      const { id } = receipts.keep(call.body);
      auction.claim.paymentReceipt = id;
      return envelope({ id });
    },
    'DELETE /myauction/pay-receipt/:id/image': (call) => {
      const { claim } = findWon(call);
      receipts.remove(claim.paymentReceipt ?? '');
      delete claim.paymentReceipt;
      return envelope();
    },
    'GET /myauction/pay-receipt/:id/image': ({ params, employee, reply }) => {
      // Here the id is that of the receipt, not of the auction as in the routes for uploading and
      // deleting. Somebody else's receipt gets the same 404 as an unknown one.
      const isOwn = auctions.some(
        ({ claim, bids }) => claim.paymentReceipt === params.id && bids[0]?.userId === employee.id,
      );
      return isOwn ? receipts.send(params.id, reply) : reply.code(404).send('No such receipt');
    },
    'POST /myauction/:id/submit': (call: Call<Claim>) => {
      const auction = findWon(call);
      const { image, ...claim } = call.body;
      // The image must be the id that the upload stored on this auction. It is only compared, and
      // not copied into the claim.
      if (!image || image !== auction.claim.paymentReceipt) refuse(400, 'The receipt is missing.');
      Object.assign(auction.claim, claim);
      auction.isSubmitted = true;
      return envelope();
    },
  };
}

function find(auctions: Auction[], id: string) {
  const auction = auctions.find((each) => each.id === id);
  if (!auction) refuse(400, 50020, 'This auction is no longer here.');
  letOthersBid(auction);
  return auction;
}

/**
 * Lets a rival outbid the user once the waiting time is over. An answer that is still due when the
 * auction ends is not placed any more.
 */
function letOthersBid(auction: Auction) {
  const { bids, nextAnswer, multiplier } = auction;
  if (!nextAnswer || now().isBefore(nextAnswer) || statusOf(auction) !== 'ONGOING') return;
  // Cleared first, so that one bid of the user brings one answer at most.
  auction.nextAnswer = undefined;
  // The newest bid by anybody but the leader; without such a bidder nothing happens. With 500 on
  // top and a multiplier of 50, the rival bids 550.
  const rival = bids.find(({ userId }) => userId !== bids[0].userId);
  if (rival) bids.unshift({ ...rival, bidAmount: bids[0].bidAmount + multiplier });
}

/**
 * The start belongs to the auction and the end does not: at the very moment of ends it is
 * COMPLETED.
 */
function statusOf({ starts, ends }: Auction): AuctionStatus {
  if (now().isBefore(starts)) return 'UPCOMING';
  return now().isBefore(ends) ? 'ONGOING' : 'COMPLETED';
}

const summaryOf = (auction: Auction, userId: string) => {
  const { id, name, category, pictures, startingBid, starts, ends, bids } = auction;
  const status = statusOf(auction);
  return {
    id,
    name,
    category,
    status,
    image: pictures[0],
    startingBid,
    highestBid: highestBid(auction),
    startTime: starts.format(),
    endTime: ends.format(),
    isWinner: status === 'COMPLETED' && bids[0]?.userId === userId,
  };
};

/** Both orders always come; the one that was changed goes first. */
function orderOf({ priceOrder, publishOrder }: Record<string, string>) {
  const byPrice = (one: Auction, other: Auction) =>
    (highestBid(one) - highestBid(other)) * (priceOrder === 'PRICEDESC' ? -1 : 1);
  const byDate = (one: Auction, other: Auction) =>
    one.published.diff(other.published) * (publishOrder === 'PUBLISHEDASC' ? 1 : -1);
  // PUBLISHEDASC counts as a changed date order and puts the date first; with any other value a
  // given price order leads. A difference of 0 falls through to the second order. With PRICEDESC,
  // 300 against 500 gives 200, so 500 comes first.
  return (one: Auction, other: Auction) =>
    priceOrder && publishOrder !== 'PUBLISHEDASC'
      ? byPrice(one, other) || byDate(one, other)
      : byDate(one, other) || byPrice(one, other);
}
