import { delay, put } from 'typed-redux-saga';

import { Failure } from '@/core/backend/api';
import { handleErrors } from '@/core/backend/handle-errors';
import { orEmpty, request } from '@/core/backend/request';
import { look, sender, sendingOnce } from '@/core/backend/sender';
import { answer, worker } from '@/core/backend/worker';
import { keepLoaded, keyOf } from '@/core/loading/loaded';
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
      const { data = {} } = yield* request(api.getBenovaDashboard);
      return { data };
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
  // There it says whether a change is in progress: a second would be refused.
  lost: () => navigateToBenovaMedicalBenefits(),
});

const requestBenovaPinSaga = loader(actions.getBenovaPin, {
  run: () => orEmpty(request(api.getBenovaPinAPI), {}),
});

type PinCallback = ReturnType<typeof actions.updateBenovaPin>['payload']['callback'];

/** The form closes first; then there is quiet for the news. */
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
  send: (data: { pin: string }) => request(api.updateBenovaPinAPI, data),
  // The backend refuses a PIN that it has already.
  *recover({ pin }) {
    const data = yield* look(request(api.getBenovaPinAPI));
    return data?.pin === pin ? { errorCode: 0 } : undefined;
  },
});

/** It still has news to tell when its form may be open again, so that `once` would ignore a new PIN. The form sends but one. */
const updateBenovaPinSaga = worker(actions.updateBenovaPin, {
  *run({ data, callback }) {
    const { errorCode } = yield* savePin(data);
    // Here the backend names success: a reply without this code has changed nothing.
    const isSuccess = errorCode === 0;
    // The old PIN would stay, if it could not be loaded anew.
    if (isSuccess)
      yield* put(keepLoaded({ key: keyOf(actions.getBenovaPin, {}), replies: [{ data }] }));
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
