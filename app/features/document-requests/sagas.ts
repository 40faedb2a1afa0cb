/*
 * Binds the feature's actions to their backend requests. Loaders fetch the choices, the user's
 * requests and the reason for a rejection; senders submit the three forms and cancel a pending
 * request. A submission or a cancellation reports back through the callback in its action, which
 * is how the screens learn the outcome.
 */
import type { ActionCreatorWithPayload } from '@reduxjs/toolkit';
import type { SagaGenerator } from 'typed-redux-saga';

import type { Envelope, Result, Token } from '@/core/backend/api';
import { handleErrors } from '@/core/backend/handle-errors';
import { orEmpty, orNone, request } from '@/core/backend/request';
import { sender } from '@/core/backend/sender';
import { answer } from '@/core/backend/worker';
import { reloadShown } from '@/core/loading/data-version';
import { loader } from '@/core/loading/loader';

import * as actions from './actions';
import * as api from './api';

/** For an empty list the backend answers with this error. */
const choices = <Data>(asked: SagaGenerator<Envelope<Data[]>>) => orNone(asked, [], [70004]);

/** 0 means no limit. */
const limit = 0;

const requestBankSaga = loader(actions.requestBankList, {
  run: () => choices(request(api.requestBankListAPI, { limit })),
});

const requestReasonSaga = loader(actions.requestPurposeList, {
  run: () => choices(request(api.requestPurposeListAPI)),
});

const requestCountrySaga = loader(actions.requestCountriesList, {
  run: () => choices(request(api.requestCountryListAPI, { limit })),
});

const requestTypeSaga = loader(actions.requestTypeList, {
  run: () => choices(request(api.requestType)),
});

/**
 * Not wrapped in `choices`, so error 70004 gets no special treatment here.
 */
const getMyRequestSaga = loader(actions.getMyRequestList, {
  run: ({ status }) => request(api.getMyRequestAPI, { order: '', status }),
});

/**
 * With `{}` as the fallback, the screen must cope with a missing request and a missing reason.
 */
const getRejectedReason = loader(actions.getRejectedReason, {
  run: ({ id }) => orEmpty(request(api.getRejectedReasonsAPI, id), {}),
});

/** The form stays open until the backend has accepted the request. */
const submission = <Body>(
  creator: ActionCreatorWithPayload<actions.Submission<Body>>,
  send: (token: Token, body: Body) => Promise<Result<Envelope>>,
) =>
  sender(creator, {
    // Only the body goes to the backend; the callback stays in the app.
    send: ({ body }) => request(send, body),
    seenIn: 'document_request.document_first_tabs',
  });

const submitLetterStatementSaga = submission(
  actions.submitLetterStatement,
  api.submitLetterStatement,
);
const submitLoanAppSaga = submission(actions.submitLoanApp, api.submitLoanApp);
const submitVisaAppSaga = submission(actions.submitVisaApp, api.submitVisaApp);

const deletePendingRequestSaga = sender(actions.deletePendingRequestAction, {
  once: ({ id }) => id,
  send: ({ id }) => request(api.deletePendingRequestAPI, id),
  *failed(failure, { callback }) {
    // A failure without a status counts as 0, so it is judged by its message alone. A 409 with a
    // message goes to the callback, while a 400 with a message, or a 409 without one, goes to the
    // general error handling.
    const { status = 0, reply } = failure;
    // These two are technical errors. For any other refusal the message gives the reason of HR.
    const isExplained = reply?.message && status !== 400 && status !== 401;
    // The message travels as the callback's argument, so the user reads the backend's own words
    // and not a general alert.
    if (isExplained) yield* answer(callback, reply.message);
    else yield* handleErrors(failure);
    // It may no longer be pending.
    reloadShown();
  },
});

/**
 * A saga left out of this array never reaches the feature's workers, and its action would have no
 * effect.
 */
export const documentRequestSagas = [
  requestBankSaga,
  requestReasonSaga,
  requestCountrySaga,
  requestTypeSaga,
  submitLetterStatementSaga,
  submitLoanAppSaga,
  submitVisaAppSaga,
  getRejectedReason,
  getMyRequestSaga,
  deletePendingRequestSaga,
];
