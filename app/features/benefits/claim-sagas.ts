/*
 * Carries out the claim actions against the backend. Reads are built with `loader`, most changes
 * with `sender`, and side work whose failure stays quiet with `worker`; `claimSagas` gathers the
 * result. Changes report to the form through the callback in the action: an empty answer means
 * success, and a code from 17005 upwards is a refusal that the form words itself. Submitting lines
 * and deleting a line can also read the stored lines, to find out what an earlier attempt has
 * already achieved.
 */
import { call } from 'typed-redux-saga';

import { Failure } from '@/core/backend/api';
import { handleErrors } from '@/core/backend/handle-errors';
import { orEmpty, orNone, request } from '@/core/backend/request';
import { holds, look, sender } from '@/core/backend/sender';
import { answer, quietly, worker } from '@/core/backend/worker';
import { loader } from '@/core/loading/loader';
import { files } from '@/platform/files';

import * as actions from './claim-actions';
import * as api from './claim-api';
import type { ClaimItem } from './claim-types';
import { isNotRegistered } from './sagas';

/**
 * Both requests must succeed: if the entitlement fails, the reimbursement already received is
 * dropped as well.
 */
const getBenovaReimbursementSaga = loader(actions.getBenovaReimbursement, {
  *run() {
    try {
      const reply = yield* request(api.getBenovaReimbursementAPI);
      const { data: initial } = yield* request(api.getInitialEntitlementAPI);
      return { ...reply, data: { ...reply.data, initial } };
    } catch (error) {
      // Not being registered arrives as a failure but is a valid state for the screen, so it is
      // turned into data.
      if (error instanceof Failure && isNotRegistered(error))
        return { data: { isNotRegistered: true as const } };
      // Swallowing other failures would make a failed load look finished.
      throw error;
    }
  },
});

const getDetailClaimsSaga = loader(actions.getClaimDetails, {
  run: ({ id }) => orEmpty(request(api.getDetailClaimsAPI, id), []),
});

const getClaimsRejectReasonSaga = loader(actions.getRejectReason, {
  run: ({ id }) => request(api.getRejectReasonClaimsAPI, id),
  failed: quietly,
});

const requestRelationshipClaimsSaga = loader(actions.getRelationshipClaims, {
  run: () => request(api.getRelationshipClaims),
});

const getLeaveClaimPriceSaga = loader(actions.getLeaveClaimPrice, {
  // Where the backend has no price, a day costs nothing.
  run: () => orNone(request(api.getLeaveClaimPriceAPI), {}),
});

const uploadAttachmentClaimsSaga = sender(actions.uploadAttachmentClaims, {
  repeatable: true,
  *send({ file }) {
    const form = yield* call(files.form, file);
    const { data } = yield* request(api.postUploadAttachment, form);
    // Without an id the form could not refer to the stored file, so an answer lacking one counts
    // as a failure.
    if (!data) throw new Failure({ message: 'The backend gave no id.' });
    return data;
  },
  tells: (id: string) => id,
});

const deleteAttachmentClaimsSaga = worker(actions.deleteAttachmentClaims, {
  repeatable: true,
  *run({ id }) {
    yield* request(api.deleteUploadAttachment, id);
  },
  failed: quietly,
});

/** The codes from 17005 to `last` go to the form, which explains them. */
const explainedUpTo = (last: number) =>
  function* (
    failure: Failure,
    { callback }: Pick<ReturnType<typeof actions.postClaimCheck>['payload'], 'callback'>,
  ) {
    const { errorCode, reply } = failure;
    // Failures without a code or outside the range go to `handleErrors`, and the callback is not
    // called. The amount check explains codes up to 17011, the submissions up to 17009.
    if (errorCode && errorCode >= 17005 && errorCode <= last)
      yield* answer(callback, { errorCode, message: reply?.message });
    else yield* handleErrors(failure);
  };

const postClaimsCheckSaga = sender(actions.postClaimCheck, {
  repeatable: true,
  send: ({ category, amount }) => request(api.postClaimCheckAPI, { category, amount }),
  // An answer without `errorCode` is what the form reads as success.
  tells: () => ({}),
  failed: explainedUpTo(17011),
});

const submitBenovaClaimsSaga = sender(actions.submitBenovaClaims, {
  send: ({ type, formData }) => request(api.postSubmitClaims, type, formData),
  /** Each line has its own receipt, whose id identifies it. */
  *resend({ type, formData, removedAttachments }) {
    const stored = (yield* look(request(api.getDetailClaimsAPI, type))) ?? [];
    // A stored line is given up when its receipt was removed and no line of the form still carries
    // its id.
    const isGivenUp = ({ id, attachmentId = '' }: ClaimItem) =>
      removedAttachments.includes(attachmentId) && !formData.some((line) => line.id === id);
    const givenUp = stored.filter(isGivenUp);
    const isThere = formData.every((line) => stored.some((each) => holds(each, line)));
    // Everything is already stored and nothing is left to remove, so posting again is unnecessary.
    if (isThere && givenUp.length === 0) return {};
    // New lines overwrite the stored lines that the user has removed.
    const idOf = ({ id, attachmentId }: ClaimItem) =>
      id ?? stored.find((line) => line.attachmentId === attachmentId)?.id ?? givenUp.shift()?.id;
    const lines = formData.map((line) => ({ ...line, id: idOf(line) }));
    const reply = yield* request(api.postSubmitClaims, type, lines);
    // Must follow the mapping above, because `idOf` takes reused ids out of `givenUp`; deleting
    // earlier would hit lines about to be overwritten.
    for (const { id } of givenUp) if (id) yield* request(api.deleteClaimDetailsAPI, type, id);
    return reply;
  },
  tells: () => ({}),
  failed: explainedUpTo(17009),
});

const postPensionSaga = sender(actions.postPension, {
  send: ({ formData }) => request(api.postSubmitPensionAPI, formData),
  tells: () => ({}),
  failed: explainedUpTo(17009),
});

const postAdditionalLeaveSaga = sender(actions.postAdditionalLeave, {
  send: ({ formData }) => request(api.postSubmitAdditionalLeaveAPI, formData),
  tells: () => ({}),
  failed: explainedUpTo(17009),
});

const deleteClaimsSaga = sender(actions.deleteClaims, {
  // The `id` of this action is a category, not a line.
  once: ({ id }) => id,
  send: ({ id }) => request(api.deleteClaimsAPI, id),
});

type Deletion = ReturnType<typeof actions.deleteClaimDetails>['payload'];

/**
 * Ids are compared strictly, so 7 and "7" count as different.
 */
const isAmong = (lines: ClaimItem[], { id }: Deletion) => lines.some((line) => line.id === id);

/** After a lost answer the form still shows the line: this tells it if the line was deleted. */
const tellIfGone = worker(actions.deleteClaimDetails, {
  *run(line) {
    const { data = [] } = yield* request(api.getDetailClaimsAPI, line.category);
    if (!isAmong(data, line)) yield* answer(line.callback);
  },
  failed: quietly,
});

const deleteDetailClaimsSaga = sender(actions.deleteClaimDetails, {
  isExact: true,
  once: ({ id }) => id,
  send: ({ category, id }) => request(api.deleteClaimDetailsAPI, category, id),
  *recover(line) {
    const stored = yield* look(request(api.getDetailClaimsAPI, line.category));
    // An empty list proves that the line is gone, while a missing list proves nothing and gives
    // undefined.
    return stored && !isAmong(stored, line) ? {} : undefined;
  },
  *lost(line) {
    yield* tellIfGone(line);
  },
});

const postAllClaimSaga = sender(actions.postAllClaim, {
  send: () => request(api.postAllClaimAPI),
  tells: () => ({ isSuccess: true }),
  *failed(failure, { callback }) {
    const { status, reply } = failure;
    // A missing answer or an expired sign-in is not a decision about the claims.
    if (reply && status !== 401)
      yield* answer(callback, { isSuccess: false, message: reply.message });
    else yield* handleErrors(failure);
  },
});

/**
 * `tellIfGone` is left out because `deleteDetailClaimsSaga` runs it from `lost`.
 */
export const claimSagas = [
  getBenovaReimbursementSaga,
  getDetailClaimsSaga,
  getClaimsRejectReasonSaga,
  requestRelationshipClaimsSaga,
  getLeaveClaimPriceSaga,
  uploadAttachmentClaimsSaga,
  deleteAttachmentClaimsSaga,
  postClaimsCheckSaga,
  submitBenovaClaimsSaga,
  postPensionSaga,
  postAdditionalLeaveSaga,
  deleteClaimsSaga,
  deleteDetailClaimsSaga,
  postAllClaimSaga,
];
