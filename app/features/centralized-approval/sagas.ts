/*
 * Loads the open requests and sends the decisions on them. The loader answers the list's action
 * with flat items, and the two senders pass the `body` of their actions to the API. A refused
 * decision shows the backend's message and then reloads the list, while an accepted one leaves the
 * update to the action's callback.
 */
import { put } from 'typed-redux-saga';

import { Failure } from '@/core/backend/api';
import { tellRefusal } from '@/core/backend/handle-errors';
import { request } from '@/core/backend/request';
import { sender } from '@/core/backend/sender';
import { reloadShown } from '@/core/loading/data-version';
import { loader } from '@/core/loading/loader';
import { showCustomAlert } from '@/core/overlay-actions';
import { Images } from '@/core/theme';
import { translate } from '@/i18n';

import * as actions from './actions';
import * as api from './api';
import { itemsOf } from './approval-items';

/** The user has no right to approve requests. Despite the number, the sign-in has not expired. */
const NO_RIGHTS = 401;

const requestCentralizedApprovalSaga = loader(actions.getRequestCentralizedApproval, {
  *run() {
    try {
      const { data } = yield* request(api.requestCentralizedApproval);
      return { data: itemsOf(data) };
    } catch (error) {
      // Only this refusal is handled here; other errors go on to the loader. The class is checked
      // first, because an error of another kind need not have an `errorCode`.
      if (!(error instanceof Failure && error.errorCode === NO_RIGHTS)) throw error;
      yield* put(
        showCustomAlert({
          type: 'SOMETHING_WENT_WRONG',
          icon: Images.icons.status.ic_error_not_registered,
          title: error.reply?.message,
          primaryButtonTitle: translate('general.close'),
        }),
      );
      // An empty list, not a failed one: trying again would not help.
      return { data: [] };
    }
  },
});

/** Reloads the list: somebody else may have decided already. */
function* refused(failure: Failure) {
  yield* tellRefusal(failure);
  // Comes after the message, and replaces rows that may be out of date.
  reloadShown();
}

const submitApprovalCentralizedApprovalSaga = sender(actions.doApproveCentralizedApproval, {
  // The key is the request's id, so decisions on different requests do not share one.
  once: ({ body }) => body.wfRequestId,
  send: ({ body }) => request(api.submitApprovalCentralizedApproval, body),
  failed: refused,
});

const submitRejectCentralizedApprovalSaga = sender(actions.doRejectCentralizedApproval, {
  once: ({ body }) => body.wfRequestId,
  send: ({ body }) => request(api.submitRejectCentralizedApproval, body),
  failed: refused,
});

export const centralizedApprovalSagas = [
  requestCentralizedApprovalSaga,
  submitApprovalCentralizedApprovalSaga,
  submitRejectCentralizedApprovalSaga,
];
