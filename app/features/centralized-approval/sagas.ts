import { put } from 'typed-redux-saga';

import { handleErrors } from '@/core/handle-errors';
import { loader } from '@/core/loader';
import { showCustomAlert } from '@/core/overlay-actions';
import { request } from '@/core/request';
import { Images } from '@/core/theme';
import { sender } from '@/core/sender';
import { translate } from '@/i18n';

import * as actions from './actions';
import * as api from './api';
import { itemsOf } from './approval-items';

/** The outside systems do not know the user as somebody who decides. It is no lapsed sign-in. */
const NO_RIGHTS = 401;

const requestCentralizedApprovalSaga = loader(actions.getRequestCentralizedApproval, {
  *run() {
    const { data } = yield* request(api.requestCentralizedApproval);
    return { data: itemsOf(data) };
  },
  *failed(failure) {
    if (failure.errorCode !== NO_RIGHTS) return yield* handleErrors(failure);
    yield* put(
      showCustomAlert({
        type: 'SOMETHING_WENT_WRONG',
        icon: Images.icons.status.ic_error_not_registered,
        title: failure.reply?.message,
        primaryButtonTitle: translate('general.close'),
      }),
    );
  },
});

const submitApprovalCentralizedApprovalSaga = sender(actions.doApproveCentralizedApproval, {
  once: ({ body }) => body.wfRequestId,
  send: ({ body }) => request(api.submitApprovalCentralizedApproval, body),
});

const submitRejectCentralizedApprovalSaga = sender(actions.doRejectCentralizedApproval, {
  once: ({ body }) => body.wfRequestId,
  send: ({ body }) => request(api.submitRejectCentralizedApproval, body),
});

export const centralizedApprovalSagas = [
  requestCentralizedApprovalSaga,
  submitApprovalCentralizedApprovalSaga,
  submitRejectCentralizedApprovalSaga,
];
