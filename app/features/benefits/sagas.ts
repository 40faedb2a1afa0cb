import { delay, put } from 'typed-redux-saga';

import { Failure } from '@/core/backend/api';
import { handleErrors } from '@/core/backend/handle-errors';
import { orEmpty, request } from '@/core/backend/request';
import { look, sender, sendingOnce } from '@/core/backend/sender';
import { answer, worker } from '@/core/backend/worker';
import { storeReplies, keyOf } from '@/core/loading/loaded';
import { loader } from '@/core/loading/loader';
import { setToaster } from '@/core/overlay-actions';
import { translate } from '@/i18n';

import * as actions from './actions';
import * as api from './api';
import { navigateToBenovaMedicalBenefits } from './routes';

export const isNotRegistered = ({ reply }: Failure) =>
  reply?.message === 'employeId not register in benova';

const requestBenovaDashboardSaga = loader(actions.getBenovaDashboard, {
  *run() {
    try {
      return yield* orEmpty(request(api.getBenovaDashboard), {});
    } catch (error) {
      if (error instanceof Failure && (isNotRegistered(error) || String(error.errorCode) === '0'))
        return { data: actions.NOT_REGISTERED };
      throw error;
    }
  },
});

const requestInsurancePlanSaga = loader(actions.getInsurancePlanDetails, {
  run: () => orEmpty(request(api.getInsurancePlan), {}),
});

const requestAvailableInsurancePlanSaga = loader(actions.getAvailableInsurancePlanDetails, {
  run: () => request(api.getAvailableInsurancePlan),
});

const requestToUpdateInsurancePlanSaga = sender(actions.updateInsurancePlan, {
  send: ({ plan }) => request(api.postUpdateInsurancePlan, { plan }),
  // That screen shows whether the change has arrived. A second change would be refused.
  lost: () => navigateToBenovaMedicalBenefits(),
});

const requestBenovaPinSaga = loader(actions.getBenovaPin, {
  run: () => orEmpty(request(api.getBenovaPinAPI), {}),
});

type PinCallback = ReturnType<typeof actions.updateBenovaPin>['payload']['callback'];

/** Waits until the form has closed before it shows the result. */
function* tellOfPinChange(isSuccess: boolean, callback: PinCallback) {
  yield* answer(callback, { isSuccess });
  yield* delay(600);
  yield* put(setToaster({ show: false }));
  yield* delay(1200);
  yield* put(
    isSuccess
      ? setToaster({ title: translate('pin.pin_update_success'), type: 'SUCCESS' })
      : setToaster({ title: translate('pin.pin_update_failed'), type: 'FAIL' }),
  );
}

const savePin = sendingOnce({
  isExact: true,
  send: (data: { pin: string }) => request(api.updateBenovaPinAPI, data),
  // The backend refuses a PIN that is the same as the stored one.
  *recover({ pin }) {
    const data = yield* look(request(api.getBenovaPinAPI));
    return data?.pin === pin ? { errorCode: 0 } : undefined;
  },
});

/**
 * No `once`: this still runs when the user may have opened the form again, and would ignore the next PIN.
 * The form itself sends only once.
 */
const updateBenovaPinSaga = worker(actions.updateBenovaPin, {
  *run({ data, callback }) {
    const { errorCode } = yield* savePin(data);
    // Only this code means success: after any other reply the PIN is unchanged.
    const isSuccess = errorCode === 0;
    // Without this the old PIN would stay on the screen if the reload fails.
    if (isSuccess)
      yield* put(storeReplies({ key: keyOf(actions.getBenovaPin, {}), replies: [{ data }] }));
    yield* tellOfPinChange(isSuccess, callback);
  },
  *failed(failure, { callback }) {
    yield* handleErrors(failure);
    yield* tellOfPinChange(false, callback);
  },
});

export const benovaSagas = [
  requestBenovaDashboardSaga,
  requestInsurancePlanSaga,
  requestAvailableInsurancePlanSaga,
  requestToUpdateInsurancePlanSaga,
  requestBenovaPinSaga,
  updateBenovaPinSaga,
];
