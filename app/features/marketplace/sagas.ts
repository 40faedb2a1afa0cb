/*
 * Connects the actions of the marketplace with its backend calls. Workers made by `loader` fetch
 * lists and records, those made by `sender` carry out changes, and one plain `worker` reports that
 * the terms were opened. Each states only its request and where it departs from the usual
 * handling, such as how a failure is told. `contents.ts` hands the list at the end to the app.
 */
import { call } from 'typed-redux-saga';

import type { Failure } from '@/core/backend/api';
import { handleErrors } from '@/core/backend/handle-errors';
import { request } from '@/core/backend/request';
import { sender } from '@/core/backend/sender';
import { answer, quietly, worker } from '@/core/backend/worker';
import { loader } from '@/core/loading/loader';
import { files } from '@/platform/files';

import * as actions from './actions';
import * as api from './api';
import { partsOf } from './product-parts';

const pageSize = 10;

/**
 * The backend answers with the bare list, so it is wrapped in `data` here. The paged requests pass
 * their answer on as it is.
 */
const requestAllCategoriesSaga = loader(actions.requestAllCategories, {
  *run() {
    return { data: yield* request(api.requestAllCategoriesAPI) };
  },
});

const requestProductsSaga = loader(actions.requestProducts, {
  isPaged: true,
  // The filter is spread last, so its own `pageSize` wins: the home screen asks for 5 and gets 5,
  // not 10.
  run: (filter) => request(api.requestProductsAPI, { pageSize, ...filter }),
});

const requestSearchResultsSaga = loader(actions.requestSearchResults, {
  isPaged: true,
  run: ({ keyword, pageNo }) => request(api.requestSearchResultsAPI, { keyword, pageNo, pageSize }),
  // An alert would interrupt the typing. The list shows the failure.
  failed: quietly,
});

const requestWishlistSaga = loader(actions.requestWishlist, {
  isPaged: true,
  run: ({ pageNo }) => request(api.requestWishlistAPI, { pageNo, pageSize }),
});

const requestOtherSellerProductsSaga = loader(actions.requestOtherSellerProducts, {
  isPaged: true,
  // Uses the general product request, narrowed to one seller. The action calls the id `sellerId`,
  // the request calls it `seller`.
  run: ({ sellerId: seller, pageNo }) =>
    request(api.requestProductsAPI, { pageNo, pageSize, seller }),
});

const requestSingleProductSaga = loader(actions.requestSingleProduct, {
  *run({ productId }) {
    return { data: yield* request(api.requestSingleProductAPI, productId) };
  },
});

/** The page itself shows that it failed. Only an expired session is handled in general. */
function* tellPage(failure: Failure, { callback }: { callback: (isDone: boolean) => void }) {
  // The page gets its answer first, whatever the failure was, so it does not go on waiting.
  yield* answer(callback, false);
  if (failure.status === 401) yield* handleErrors(failure);
}

const requestAddToWishlistSaga = sender(actions.addToWishlist, {
  // The product's id is the key, so the hearts of different products are told apart.
  once: ({ productId }) => productId,
  send: ({ productId }) => request(api.requestAddToWishlistAPI, productId),
  // Gives the callback `true`, the counterpart of the `false` from `tellPage`.
  tells: () => true,
  failed: tellPage,
});

const requestRemoveFromWishlistSaga = sender(actions.removeFromWishlist, {
  once: ({ productId }) => productId,
  send: ({ productId }) => request(api.requestRemoveFromWishlistAPI, productId),
  tells: () => true,
  failed: tellPage,
});

const requestSellerProductsSaga = loader(actions.requestSellerProducts, {
  isPaged: true,
  // Unlike the other paged lists, this one sends no `pageSize`.
  run: ({ keyword, pageNo }) => request(api.requestSellerProductsAPI, { keyword, pageNo }),
});

const deleteSellerProductSaga = sender(actions.deleteSellerProduct, {
  once: ({ id }) => id,
  send: ({ id }) => request(api.deleteSellerProductAPI, id),
});

const changeConditionSellerProductSaga = sender(actions.changeConditionSellerProduct, {
  once: ({ id }) => id,
  // `active` is a word here, "activate" or "deactivate", not a boolean.
  send: ({ id, active }) => request(api.changeConditionProductAPI, id, active),
});

const requestMarketplaceChannelsSaga = loader(actions.requestMarketplaceChannels, {
  *run() {
    return { data: yield* request(api.requestBuyingChannelsAPI) };
  },
});

const requestToAddUpdateProductSaga = sender(actions.requestToAddUpdateProduct, {
  *send({ id, draft }) {
    // The form has to be complete before the request starts. An undefined `id` means a new
    // product.
    const form = yield* call(files.formOfParts, partsOf(draft));
    return yield* request(api.requestToAddUpdateProductAPI, form, id);
  },
  seenIn: 'marketplace.manage_product.title',
});

const requestTermsAndConditionsStatus = loader(actions.requestTermsAndConditionStatus, {
  // Nobody asked for this check, so a failure is kept from the user.
  run: () => request(api.requestTermsConditionsStatusAPI),
  failed: quietly,
});

const postTermsAndConditionStatus = worker(actions.postTermsAndConditionStatus, {
  repeatable: true,
  *run() {
    yield* request(api.postTermsConditionsStatusAPI);
  },
  failed: quietly,
});

/**
 * A worker that is missing from this list is not handed to the app, and its action would then have
 * no effect.
 */
export const marketplaceSagas = [
  requestAllCategoriesSaga,
  requestProductsSaga,
  requestSearchResultsSaga,
  requestWishlistSaga,
  requestOtherSellerProductsSaga,
  requestSingleProductSaga,
  requestAddToWishlistSaga,
  requestRemoveFromWishlistSaga,
  requestSellerProductsSaga,
  deleteSellerProductSaga,
  changeConditionSellerProductSaga,
  requestMarketplaceChannelsSaga,
  requestToAddUpdateProductSaga,
  requestTermsAndConditionsStatus,
  postTermsAndConditionStatus,
];
