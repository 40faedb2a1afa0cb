/*
 * Loads what the covid forms show and sends what they save. Both saving workers go through
 * `inTwoSteps`: the record is sent first, its id then receives the photo, and the form hears the
 * outcome through `callback` or `onRefused`. When only the photo fails, the form gets `arrived`
 * and has to hand it back with the next try, or the record would be sent again.
 */
import { all, call, type SagaGenerator } from 'typed-redux-saga';

import { Failure, type Envelope, type Result, type Token } from '@/core/backend/api';
import { handleErrors } from '@/core/backend/handle-errors';
import { request } from '@/core/backend/request';
import { holds, look, sender, sendingOnce } from '@/core/backend/sender';
import { answer, worker } from '@/core/backend/worker';
import { loader } from '@/core/loading/loader';
import type { AppValue } from '@/features/family-members/public';
import { files } from '@/platform/files';

import * as actions from './actions';
import * as api from './api';
import type { Arrived, FamilyCovidBody, FamilyCovidRecord, Saving } from './types';

/**
 * An entry without `orderNo` counts as 0, so 2, none, 1 becomes none, 1, 2. The copy is needed
 * because `sort` changes its array in place.
 */
const inOrder = (entries: AppValue[] = []) =>
  [...entries].sort((one, other) => (one.orderNo ?? 0) - (other.orderNo ?? 0));

function* loadCase(id?: string): SagaGenerator<FamilyCovidRecord | undefined> {
  if (!id) return undefined;
  const { data } = yield* request(api.getFamilyCovidInformationDetails, id);
  // `undefined` already stands for a new case, so an empty reply must fail here or the form would
  // open blank for an existing one.
  if (!data) throw new Failure({ message: 'The reply holds no case' });
  return data;
}

const getFamilyCovidInformationDetailsSaga = loader(actions.getFamilyCovidInformationDetails, {
  *run({ id }) {
    // The four effects run side by side, and the first failure ends the whole load. Without an id,
    // `stored` is undefined while the choices still load.
    const { relationships, conditions, swabTypes, stored } = yield* all({
      relationships: request(api.getFamilyRelationshipList),
      conditions: request(api.getConditionList),
      swabTypes: request(api.getSwabList),
      stored: call(loadCase, id),
    });
    const choices = {
      relationships: [...(relationships.data ?? [])].sort((one, other) => one.seqNo - other.seqNo),
      conditions: inOrder(conditions.data),
      swabTypes: inOrder(swabTypes.data),
    };
    return { data: { choices, stored } };
  },
});

const findSwabTestImageSaga = loader(actions.findSwabTestImage, {
  run: ({ id }) => request(api.findSwabTestImage, id),
});

const getSwabListSaga = loader(actions.getSwabList, {
  *run() {
    const { data } = yield* request(api.getSwabList);
    return { data: inOrder(data) };
  },
});

const requestSymptomsListSaga = loader(actions.requestSymptomsList, {
  run: () => request(api.getSymptomsList),
});

/** Sends the record, then its photo. A step that has succeeded is not repeated at the next try. */
const inTwoSteps = <Data>(
  sendRecord: (saving: Saving<Data>) => SagaGenerator<Envelope<{ id: string }>>,
  sendPhoto: (token: Token, id: string, form: FormData) => Promise<Result<Envelope>>,
) =>
  function* (saving: Saving<Data>): SagaGenerator<void> {
    const { photo, callback } = saving;
    // The JSON text serves to compare two tries: any changed value makes a different text.
    const data = JSON.stringify(saving.data);
    let { arrived } = saving;
    // If the photo failed last time and the record is unchanged, this step is skipped and only the
    // photo goes out. An edited record is sent again first.
    if (arrived?.data !== data) {
      const reply = yield* sendRecord(saving);
      // The id in the reply comes first, then that of the earlier try, then that of the case. An
      // update may thus be answered without an id, but a new case may not.
      const id = reply.data?.id ?? arrived?.id ?? saving.id;
      if (!id) throw new Failure({ message: 'The reply names no case' });
      arrived = { id, data };
    }
    if (photo) yield* call(sendFile, sendPhoto, arrived, saving);
    else yield* answer(callback);
  };

function* sendFile<Data>(
  sendPhoto: (token: Token, id: string, form: FormData) => Promise<Result<Envelope>>,
  arrived: Arrived,
  { photo, callback }: Saving<Data>,
) {
  try {
    // `inTwoSteps` calls this only with a photo, hence the `!`. Reading the file is part of the
    // `try`, because its failure too must leave the record known as stored.
    const form = yield* call(files.form, photo!);
    yield* request(sendPhoto, arrived.id, form);
  } catch (error) {
    const failure = error instanceof Failure ? error : new Failure({}, error);
    const { status = 0, reply } = failure;
    // Unlike in `tellForm`, the form is answered after a 401 as well: it needs `arrived` to avoid
    // sending the stored record twice.
    if (status === 401) yield* handleErrors(failure);
    // From 600 on there was no answer, and the message is not the backend's.
    yield* answer(callback, arrived, status < 600 ? reply?.message : undefined);
    return;
  }
  yield* answer(callback);
}

/** The form shows the failure itself: the general alert may close the app, and the input would be lost. */
function* tellForm(failure: Failure, { onRefused }: Pick<Saving<unknown>, 'onRefused'>) {
  if (failure.status === 401) yield* handleErrors(failure);
  else yield* answer(onRefused);
}

const addCase = sendingOnce({
  isExact: true,
  send: (data: FamilyCovidBody) => request(api.addFamilyCovidInfo, data),
  *recover(data) {
    const cases = (yield* look(request(api.listFamilyCovidInfo))) ?? [];
    // The name narrows the list, so details are requested for cases with exactly this name only.
    // `holds` then compares the whole record.
    for (const { id } of cases.filter(({ fullName }) => fullName === data.fullName)) {
      const stored = yield* look(request(api.getFamilyCovidInformationDetails, id));
      if (!holds(stored, data)) continue;
      // The photo is sent last, so a case that already has one is an older case. Its photo would be overwritten.
      const photo = yield* look(request(api.findSwabTestImage, id));
      if (!photo?.address) return { data: { id } };
    }
    return undefined;
  },
});

const addUpdateFamilyCovidInfoSaga = worker(actions.addUpdateFamilyCovidInfo, {
  once: true,
  busy: true,
  run: inTwoSteps(({ id, arrived, data }) => {
    // A new case stored by an earlier try has its id in `arrived`. Editing it before the next try
    // therefore updates that case instead of adding a second one.
    const known = arrived?.id ?? id;
    return known ? request(api.updateFamilyCovidInfo, known, data) : addCase(data);
  }, api.uploadSwabTestImage),
  failed: tellForm,
});

const changeToNegativeSaga = worker(actions.changeToNegative, {
  once: true,
  busy: true,
  run: inTwoSteps(
    ({ id = '', data }) => request(api.changeToNegative, id, data),
    api.uploadNegativeSwabImage,
  ),
  failed: tellForm,
});

const deleteSwabTestResultSaga = sender(actions.deleteSwabTestResult, {
  send: ({ id }) => request(api.deleteSwabTestResultImage, id),
});

export const familyCovidInfoSagas = [
  getFamilyCovidInformationDetailsSaga,
  findSwabTestImageSaga,
  getSwabListSaga,
  requestSymptomsListSaga,
  addUpdateFamilyCovidInfoSaga,
  changeToNegativeSaga,
  deleteSwabTestResultSaga,
];
