/*
 * Runs the backend work of the auctions: loading categories, lists, single auctions and winners,
 * bidding, and handling receipts and claims. Most of the sagas are built from shared helpers that
 * take a `run` or `send` step and optional failure handling. Loading an auction or a winner and
 * submitting a claim share `tellFailure`, which treats a withdrawn auction apart from other
 * errors. Bidding reuses the auction's loading saga to refresh what the screen shows.
 */
import { call, put, select, type SagaGenerator } from 'typed-redux-saga';

import { Failure } from '@/core/backend/api';
import { handleErrors } from '@/core/backend/handle-errors';
import { orEmpty, request } from '@/core/backend/request';
import { look, sender } from '@/core/backend/sender';
import { answer, worker } from '@/core/backend/worker';
import { markStale } from '@/core/loading/data-version';
import { keyOf } from '@/core/loading/loaded';
import { loader } from '@/core/loading/loader';
import { showCustomAlert } from '@/core/overlay-actions';
import type { RootState } from '@/core/store/state';
import { Images } from '@/core/theme';
import { translate } from '@/i18n';
import { files } from '@/platform/files';

import * as actions from './actions';
import * as api from './api';
import { BID_REFUSALS, NOT_AVAILABLE } from './refusals';
import { leaveToAuctionList } from './routes';

/** The auction as a screen shows it now; undefined when no screen does. */
const shownAuction = (state: RootState, id: string) =>
  state.loadedReducer[keyOf(actions.requestAuction, { id })];

/**
 * Sends every failure but `NOT_AVAILABLE` to the general error handling. For a withdrawn auction
 * it shows an alert whose button leads to the list.
 */
function* tellFailure(
  failure: Failure,
  { id, callback }: { id: string; callback?: unknown },
): SagaGenerator<void> {
  // `void` drops the handler's result, so that the saga itself returns nothing.
  if (failure.errorCode !== NOT_AVAILABLE) return void (yield* handleErrors(failure));
  // A card opens an auction without a callback; a link and a bid have one.
  const isFromCard = !callback && (yield* select(shownAuction, id))?.value === undefined;
  // The list may still show the auction.
  markStale();
  yield* put(
    showCustomAlert({
      type: 'AUCTION_NON_CLOSABLE',
      icon: Images.illustration.quiz.sorry,
      title: translate('auction.not_found'),
      primaryButtonTitle: translate(isFromCard ? 'general.ok' : 'auction.back_to_list'),
      // The route is looked up when the button is pressed, not when the alert opens, so it fits
      // wherever the user is by then.
      onPressPrimaryButton: () => leaveToAuctionList(id),
    }),
  );
}

const requestAuctionCategoriesSaga = loader(actions.requestAuctionCategories, {
  run: () => request(api.requestAuctionCategoriesAPI),
});

/**
 * Pages hold 10 auctions. The tab goes to the backend as `status`, even for `MY_BIDS`, which is no
 * status of an auction.
 */
const requestAuctionListSaga = loader(actions.requestAuctionList, {
  isPaged: true,
  run: ({ selectedCategory: status, priceOrder, publishOrder, pageNo }) =>
    request(api.requestAuctionListAPI, { pageNo, pageSize: 10, status, priceOrder, publishOrder }),
});

const requestAuctionSaga = loader(actions.requestAuction, {
  isPaged: true,
  // After a link the user waits on the list, which shows no loading. The auction's own page does.
  busy: ({ callback }) => !!callback,
  // Pages through the bidders, 20 at a time, though the backend answers with the whole auction
  // around them.
  *run({ id, pageNo }) {
    const page = yield* request(api.requestAuctionAPI, id, { pageNo, pageSize: 20 });
    const { data: auction, totalRecord } = page;
    // A user with several bids is listed several times, so the user's id alone is not unique.
    const bidders = (auction?.bidders ?? []).map((bidder) => ({
      ...bidder,
      id: `${bidder.userId} ${bidder.bidAmount}`,
    }));
    // `head` carries the auction beside its rows. A user `u7` with bids of 50000 and 75000 gives
    // the row ids `u7 50000` and `u7 75000`.
    return { data: bidders, totalRecord, head: auction };
  },
  failed: tellFailure,
});

const requestWinnerSaga = loader(actions.requestWinner, {
  // An auction without a winner is a normal answer here, so an empty record takes the place of
  // missing data.
  run: ({ id }) => orEmpty(request(api.requestWinnerAPI, id), {}),
  failed: tellFailure,
});

/** Does nothing if the user has left the auction meanwhile. */
function* reloadAuction(id: string) {
  if (yield* select(shownAuction, id)) yield* requestAuctionSaga({ id });
}

/**
 * The callback gets no argument when the bid was accepted, and the error code when it was refused
 * for a known reason or the auction is gone.
 */
const requestToMakeBidSaga = worker(actions.requestToMakeBid, {
  // Keyed by auction, so a bid on one does not stand in the way of a bid on another.
  once: ({ id }) => id,
  *run({ id, bid, callback }) {
    yield* request(api.requestToMakeBidAPI, id, { amount: bid });
    // The refresh goes before the answer, so the caller hears of success after the reload step.
    yield* reloadAuction(id);
    yield* answer(callback);
  },
  *failed(failure, { id, callback }) {
    // A failure without a code becomes 0, which is no key of `BID_REFUSALS`, and so ends in
    // `tellFailure`.
    const { errorCode = 0 } = failure;
    const isExplained = errorCode in BID_REFUSALS;
    // Code 50012 is answered and the auction reloaded, with no alert from here: the caller has to
    // explain it. `NOT_AVAILABLE` is answered too, and then `tellFailure` shows its alert. Other
    // codes are not answered.
    if (isExplained || errorCode === NOT_AVAILABLE) yield* answer(callback, errorCode);
    // Somebody may have bid more than the screen shows.
    if (isExplained) yield* reloadAuction(id);
    else yield* tellFailure(failure, { id, callback });
  },
});

const uploadPayReceiptSaga = worker(actions.uploadPayReceipt, {
  once: true,
  busy: true,
  // The file is first turned into a form, and the callback receives the id that the backend gave
  // the receipt. An answer without data is raised as a failure, so the callback never gets an
  // undefined id.
  *run({ id, file, callback }) {
    const form = yield* call(files.form, file);
    const { data } = yield* request(api.uploadPayReceiptAPI, id, form);
    if (!data) throw new Failure({ message: 'The receipt got no id' });
    yield* answer(callback, data.id);
  },
});

const deletePayReceiptSaga = sender(actions.deletePayReceipt, {
  send: ({ id }) => request(api.deletePayReceiptAPI, id),
});

const onSubmitWinnerDetailsSaga = sender(actions.onSubmitDetails, {
  // The auction's id goes into the call on its own; the rest is the claim's body, so a field added
  // to the action's payload would be sent as well.
  send: ({ id, ...claim }) => request(api.onSubmitWinnerDetailsAPI, id, claim),
  // Reads the winner's record again to see whether the claim has arrived after all. An empty
  // object means that it has, undefined that this is not known or not so.
  *recover({ id }) {
    const winner = yield* look(request(api.requestWinnerAPI, id));
    return winner?.isSubmitted ? {} : undefined;
  },
  failed: tellFailure,
});

/**
 * A saga missing from this list is not handed to the store, and its action would go unanswered.
 */
export const auctionSagas = [
  requestAuctionCategoriesSaga,
  requestAuctionListSaga,
  requestAuctionSaga,
  requestWinnerSaga,
  requestToMakeBidSaga,
  uploadPayReceiptSaga,
  deletePayReceiptSaga,
  onSubmitWinnerDetailsSaga,
];
