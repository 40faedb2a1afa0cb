import { call } from 'typed-redux-saga';

import { Failure } from '@/core/api';
import { handleErrors } from '@/core/handle-errors';
import { loader } from '@/core/loader';
import { request } from '@/core/request';
import { sender } from '@/core/sender';
import { answer, overlay, quietly, worker } from '@/core/worker';
import { files } from '@/platform/files';

import * as actions from './claim-actions';
import * as api from './claim-api';
import type { ClaimItem } from './claim-types';
import { isNotRegistered } from './sagas';

const getBenovaReimbursementSaga = loader(actions.getBenovaReimbursement, {
  *run() {
    try {
      const reply = yield* request(api.getBenovaReimbursementAPI);
      const { data: initial } = yield* request(api.getInitialEntitlementAPI);
      return { ...reply, data: { ...reply.data, initial } };
    } catch (error) {
      if (error instanceof Failure && isNotRegistered(error))
        return { data: { isNotRegistered: true as const } };
      throw error;
    }
  },
});

const getDetailClaimsSaga = loader(actions.getClaimDetails, {
  *run({ id }) {
    const reply = yield* request((token) => api.getDetailClaimsAPI(token, id));
    return { ...reply, data: reply.data ?? [] };
  },
});

const getClaimsRejectReasonSaga = loader(actions.getRejectReason, {
  run: ({ id }) => request((token) => api.getRejectReasonClaimsAPI(token, id)),
  failed: quietly,
});

const requestRelationshipClaimsSaga = loader(actions.getRelationshipClaims, {
  run: () => request(api.getRelationshipClaims),
});

const getLeaveClaimPriceSaga = loader(actions.getLeaveClaimPrice, {
  run: () => request(api.getLeaveClaimPriceAPI),
  *failed(failure) {
    // The form says itself that there is no price.
    if (failure.status !== 400) yield* handleErrors(failure);
  },
});

const uploadAttachmentClaimsSaga = worker(actions.uploadAttachmentClaims, {
  once: true,
  repeatable: true,
  busy: overlay,
  *run({ file, callback }) {
    const form = yield* call(files.form, file);
    const { data } = yield* request((token) => api.postUploadAttachment(token, form));
    if (!data) throw new Failure({ message: 'The backend gave no id.' });
    yield* answer(callback, data);
  },
});

const deleteAttachmentClaimsSaga = worker(actions.deleteAttachmentClaims, {
  repeatable: true,
  *run({ id }) {
    yield* request((token) => api.deleteUploadAttachment(token, id));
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
    if (errorCode && errorCode >= 17005 && errorCode <= last)
      yield* answer(callback, { errorCode, message: reply?.message });
    else yield* handleErrors(failure);
  };

const postClaimsCheckSaga = worker(actions.postClaimCheck, {
  once: true,
  repeatable: true,
  busy: overlay,
  *run({ category, amount, callback }) {
    yield* request((token) => api.postClaimCheckAPI(token, { category, amount }));
    yield* answer(callback, {});
  },
  failed: explainedUpTo(17011),
});

const submitBenovaClaimsSaga = sender(actions.submitBenovaClaims, {
  send: ({ type, formData }) => request(api.postSubmitClaims, type, formData),
  /** A line is known by its receipt. With the id that the backend has given it, it takes its own place. */
  *recover({ type, formData }, { payloads }) {
    const { data: stored = [] } = yield* request(api.getDetailClaimsAPI, type);
    const inForm = (receipt?: string) =>
      formData.some(({ attachmentId }) => attachmentId === receipt);
    const sent = payloads.flatMap((payload) => payload.formData);
    const dropped = sent.filter(({ attachmentId }) => !inForm(attachmentId));
    for (const { id, attachmentId } of stored)
      if (id && dropped.some((line) => line.attachmentId === attachmentId))
        yield* request(api.deleteClaimDetailsAPI, type, id);
    const idOf = ({ id, attachmentId }: ClaimItem) =>
      id ?? stored.find((line) => line.attachmentId === attachmentId)?.id;
    const lines = formData.map((line) => ({ ...line, id: idOf(line) }));
    return yield* request(api.postSubmitClaims, type, lines);
  },
  tells: () => ({}),
  failed: explainedUpTo(17009),
});

const postPensionSaga = worker(actions.postPension, {
  once: true,
  busy: overlay,
  *run({ formData, callback }) {
    yield* request((token) => api.postSubmitPensionAPI(token, formData));
    yield* answer(callback, {});
  },
  failed: explainedUpTo(17009),
});

const postAdditionalLeaveSaga = worker(actions.postAdditionalLeave, {
  once: true,
  busy: overlay,
  *run({ formData, callback }) {
    yield* request((token) => api.postSubmitAdditionalLeaveAPI(token, formData));
    yield* answer(callback, {});
  },
  failed: explainedUpTo(17009),
});

const deleteClaimsSaga = worker(actions.deleteClaims, {
  once: ({ id }) => id,
  busy: overlay,
  *run({ id, callback }) {
    yield* request((token) => api.deleteClaimsAPI(token, id));
    yield* answer(callback);
  },
});

const deleteDetailClaimsSaga = worker(actions.deleteClaimDetails, {
  once: ({ id }) => id,
  busy: overlay,
  *run({ category, id, callback }) {
    yield* request((token) => api.deleteClaimDetailsAPI(token, category, id));
    yield* answer(callback);
  },
});

const postAllClaimSaga = worker(actions.postAllClaim, {
  once: true,
  busy: overlay,
  *run({ callback }) {
    yield* request(api.postAllClaimAPI);
    yield* answer(callback, { isSuccess: true });
  },
  *failed(failure, { callback }) {
    const { status, reply } = failure;
    // No answer, or a lapsed sign-in, says nothing about the claims.
    if (reply && status !== 401)
      yield* answer(callback, { isSuccess: false, message: reply.message });
    else yield* handleErrors(failure);
  },
});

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
