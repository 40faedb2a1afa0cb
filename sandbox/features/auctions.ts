import { readFile } from 'node:fs/promises';

import type { Claim } from '../../app/features/auctions/types';
import { now } from '../../app/core/clock';
import { createAuctions, highestBid, statusOf, type Auction } from '../auctions';
import { envelope, Refusal, withoutSignIn, type Backend, type Call } from '../backend';
import { paged } from '../seeds';
import { createUploads, type Form } from '../uploads';

const tabs = ['ONGOING', 'UPCOMING', 'COMPLETED', 'MY_BIDS'] as const;
/** It ends a few minutes after somebody has first looked at the auctions. */
const LAST_MINUTES = 'scooter';
/** Then a colleague bids more than the user, but for the auction that can be won within minutes. */
const MINUTES_TO_ANSWER = 2;

export default (): Backend => {
  const auctions = createAuctions();
  const receipts = createUploads({ types: ['image/', 'application/pdf'] });
  let isWatched = false;

  function find(id: string) {
    const auction = auctions.find((each) => each.id === id);
    if (!auction) throw new Refusal(400, 50020, 'This auction is no longer here.');
    letOthersBid(auction);
    return auction;
  }
  /** Only who has won it may claim it. */
  function findWon({ params, employee }: Call<never>) {
    const auction = find(params.id);
    if (statusOf(auction) !== 'COMPLETED' || auction.bids[0]?.userId !== employee.id)
      throw new Refusal(403, undefined, 'Somebody else has won this auction.');
    return auction;
  }
  const under = (status: string, userId: string) =>
    auctions.filter((auction) =>
      status === 'MY_BIDS'
        ? auction.bids.some((each) => each.userId === userId)
        : statusOf(auction) === status,
    );

  return {
    'GET /myauction/count-status': ({ employee }) => {
      if (!isWatched) find(LAST_MINUTES).ends = now().add(4, 'minute');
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
      const auction = find(params.id);
      const { data: bidders, ...page } = paged(
        auction.bids.map(({ userId, name, bidAmount }) => ({ userId, name, bidAmount })),
        query,
        20,
      );
      const { description, multiplier, pictures } = auction;
      const more = { description, multiplier, additionalImages: pictures.slice(1), bidders };
      return { ...page, data: { ...summaryOf(auction, employee.id), ...more } };
    },
    'POST /myauction/:id/bid': ({ params, body, employee }: Call<{ amount: number }>) => {
      const auction = find(params.id);
      const { amount } = body;
      const highest = highestBid(auction);
      if (statusOf(auction) !== 'ONGOING') throw new Refusal(400, 50020, 'It has ended.');
      if (!Number.isInteger(amount)) throw new Refusal(400, 50011, 'This is no amount.');
      if (auction.bids[0]?.userId === employee.id)
        throw new Refusal(400, 50010, 'Nobody has bid more than you.');
      if (auction.bids.length > 0 ? amount <= highest : amount < highest)
        throw new Refusal(400, 50012, 'Somebody has bid more.');
      auction.bids.unshift({ userId: employee.id, name: employee.name, bidAmount: amount });
      if (auction.id !== LAST_MINUTES) auction.nextAnswer = now().add(MINUTES_TO_ANSWER, 'minute');
      return envelope();
    },
    'GET /myauction/:id/winner': ({ params, employee }) => {
      const { id, name, bids, claim, isSubmitted } = find(params.id);
      const [winner] = bids;
      if (!winner) return envelope({ auction: { id, name } });
      const isWinner = winner.userId === employee.id;
      return envelope({
        winnerUserId: winner.userId,
        name: winner.name,
        winnerBidAmount: winner.bidAmount,
        isWinner,
        isSubmitted,
        auction: { id, name },
        // Where somebody lives, and how they paid, is nobody else's business.
        ...(isWinner && {
          phoneNumber: employee.mobilePhone,
          address: `${employee.address}, ${employee.city}`,
          bankInfo: { accountName: 'PT Kivo Belora, Auctions', accountNumber: '1220 0099 8877' },
          ...claim,
        }),
      });
    },
    'POST /myauction/pay-receipt/:id/image': (call: Call<Form>) => {
      const auction = findWon(call as Call<never>);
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
      const isOwn = auctions.some(
        ({ claim, bids }) => claim.paymentReceipt === params.id && bids[0]?.userId === employee.id,
      );
      return isOwn ? receipts.send(params.id, reply) : reply.code(404).send('No such receipt');
    },
    'POST /myauction/:id/submit': (call: Call<Claim>) => {
      const auction = findWon(call as Call<never>);
      const { image, ...claim } = call.body;
      if (!image || image !== auction.claim.paymentReceipt)
        throw new Refusal(400, undefined, 'The receipt is missing.');
      Object.assign(auction.claim, claim);
      auction.isSubmitted = true;
      return envelope();
    },
    'GET /auction/image/:file': withoutSignIn(async ({ params, reply }) => {
      const isKnown = auctions.some(({ pictures }) => pictures.includes(params.file));
      if (!isKnown) return reply.code(404).send();
      return reply
        .type('image/png')
        .send(await readFile(`sandbox/pictures/sample/products/${params.file}`));
    }),
  };
};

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
  return (one: Auction, other: Auction) =>
    priceOrder && publishOrder !== 'PUBLISHEDASC'
      ? byPrice(one, other) || byDate(one, other)
      : byDate(one, other) || byPrice(one, other);
}

function letOthersBid(auction: Auction) {
  const { bids, nextAnswer, multiplier } = auction;
  if (!nextAnswer || now().isBefore(nextAnswer) || statusOf(auction) !== 'ONGOING') return;
  auction.nextAnswer = undefined;
  const rival = bids.find(({ userId }) => userId !== bids[0].userId);
  if (rival) bids.unshift({ ...rival, bidAmount: bids[0].bidAmount + multiplier });
}
