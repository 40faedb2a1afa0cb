import { call, delay, put, race, select, type SagaGenerator } from 'typed-redux-saga';

import type { Failure } from '@/core/api';
import { noteChange } from '@/core/changes';
import { handleErrors } from '@/core/handle-errors';
import { keyOf, type Reply } from '@/core/loaded';
import { loader } from '@/core/loader';
import { setToaster, showCustomAlert } from '@/core/overlay-actions';
import { request } from '@/core/request';
import type { RootState } from '@/core/state';
import { Images } from '@/core/theme';
import { sender } from '@/core/sender';
import { answer, overlay, worker } from '@/core/worker';
import { translate } from '@/i18n';
import { files } from '@/platform/files';

import * as actions from './actions';
import * as api from './api';
import { BID_REFUSALS, NOT_AVAILABLE } from './refusals';
import { leaveToAuctionList } from './routes';
import type { AuctionDetail } from './types';

const BIDDERS_A_PAGE = 20;

/** What a screen shows of an auction at the moment. */
const shownAuction = (state: RootState, id: string) =>
  state.loadedReducer[keyOf(actions.requestAuction, { id })];

function* tellFailure(failure: Failure, { id }: { id: string }): SagaGenerator<void> {
  if (failure.errorCode !== NOT_AVAILABLE) return void (yield* handleErrors(failure));
  const isOpen = (yield* select(shownAuction, id))?.value !== undefined;
  // The list may still show it.
  noteChange();
  yield* put(
    showCustomAlert({
      type: 'AUCTION_NON_CLOSABLE',
      icon: Images.illustration.quiz.sorry,
      title: translate('auction.not_found'),
      primaryButtonTitle: translate(isOpen ? 'auction.back_to_list' : 'general.ok'),
      onPressPrimaryButton: () => leaveToAuctionList(),
    }),
  );
}

const requestAuctionCategoriesSaga = loader(actions.requestAuctionCategories, {
  run: () => request(api.requestAuctionCategoriesAPI),
});

const requestAuctionListSaga = loader(actions.requestAuctionList, {
  isPaged: true,
  run: ({ selectedCategory: status, priceOrder, publishOrder, pageNo }) =>
    request(api.requestAuctionListAPI, { pageNo, pageSize: 10, status, priceOrder, publishOrder }),
});

const requestAuctionSaga = loader(actions.requestAuction, {
  *run({ id, pageNo }) {
    const query = { pageNo, pageSize: BIDDERS_A_PAGE };
    const page = yield* request(api.requestAuctionAPI, id, query);
    const { data: auction, totalRecord = 0 } = page;
    const pageTotal = Math.ceil(totalRecord / BIDDERS_A_PAGE);
    return { ...page, totalRecord, pageTotal, data: auction?.bidders ?? [], head: auction };
  },
  failed: tellFailure,
});

const requestWinnerSaga = loader(actions.requestWinner, {
  run: ({ id }) => request(api.requestWinnerAPI, id),
  failed: tellFailure,
});

/** Who has left the auction meanwhile needs no news of it. */
function* reloadAuction(id: string) {
  if (yield* select(shownAuction, id)) yield* requestAuctionSaga({ id });
}

function* hasEnded(id: string): SagaGenerator<boolean> {
  let isOver = false;
  const callback = ({ head }: Reply<unknown, AuctionDetail>) => {
    isOver = head?.status === 'COMPLETED';
  };
  yield* requestAuctionSaga({ id, isUnasked: true, callback });
  return isOver;
}

/** Somebody who wants to bid waits so many milliseconds for the newest amount, then bids on what they see. */
const PATIENCE = 10_000;

const prepareBidSaga = worker(actions.prepareBid, {
  once: ({ id }) => id,
  *run({ id, callback }) {
    // What comes too late is given up: it would change the amount under whoever types.
    yield* race({ loaded: requestAuctionSaga({ id, isUnasked: true }), late: delay(PATIENCE) });
    yield* answer(callback);
  },
});

const requestToMakeBidSaga = worker(actions.requestToMakeBid, {
  once: true,
  *run({ id, bid, callback }) {
    yield* request(api.requestToMakeBidAPI, id, { amount: bid });
    yield* reloadAuction(id);
    yield* answer(callback);
  },
  *failed(failure, { id, callback }) {
    const { errorCode = 0 } = failure;
    const isExplained = errorCode in BID_REFUSALS;
    if (isExplained || errorCode === NOT_AVAILABLE) yield* answer(callback, errorCode);
    // Somebody may have bid more than the screen shows.
    if (isExplained) yield* reloadAuction(id);
    // The backend calls an auction that has just ended no longer available, too. This one still has a winner.
    else if (errorCode === NOT_AVAILABLE && (yield* hasEnded(id))) {
      noteChange();
      yield* put(setToaster({ title: translate('auction.has_ended'), type: 'FAIL' }));
    } else yield* tellFailure(failure, { id });
  },
});

const uploadPayReceiptSaga = worker(actions.uploadPayReceipt, {
  once: true,
  busy: overlay,
  *run({ id, file, callback }) {
    const form = yield* call(files.form, file);
    const { data } = yield* request(api.uploadPayReceiptAPI, id, form);
    if (data) yield* answer(callback, data.id);
  },
});

const deletePayReceiptSaga = sender(actions.deletePayReceipt, {
  send: ({ id }) => request(api.deletePayReceiptAPI, id),
});

const onSubmitWinnerDetailsSaga = sender(actions.onSubmitDetails, {
  send: ({ id, ...claim }) => request(api.onSubmitWinnerDetailsAPI, id, claim),
  failed: tellFailure,
});

export const auctionSagas = [
  requestAuctionCategoriesSaga,
  requestAuctionListSaga,
  requestAuctionSaga,
  requestWinnerSaga,
  prepareBidSaga,
  requestToMakeBidSaga,
  uploadPayReceiptSaga,
  deletePayReceiptSaga,
  onSubmitWinnerDetailsSaga,
];
