/*
 * Runs the feature's requests. Loaders fetch lists and records, while the other sagas change
 * something and mostly answer the callback of their action. Saving a member is the longest path:
 * first the member, then the photos, then the vaccinations, with each result kept in the draft so
 * that saving again repeats only what is left. After a lost answer, the `recover` functions look
 * at the stored data to find out whether the change was made.
 */
import { all, call, type SagaGenerator } from 'typed-redux-saga';

import { Failure } from '@/core/backend/api';
import { handleErrors } from '@/core/backend/handle-errors';
import { orNone, request } from '@/core/backend/request';
import { holds, look, sender, sendingOnce } from '@/core/backend/sender';
import { getRegions } from '@/core/backend/user-api';
import { answer, quietly, worker } from '@/core/backend/worker';
import { loader } from '@/core/loading/loader';
import { files } from '@/platform/files';

import * as actions from './actions';
import * as api from './api';
import {
  vaccinationBodyOf,
  withIds,
  type MemberDraft,
  type VaccinationDraft,
  isStoredAs,
} from './member-draft';
import type { FamilyMemberBody, Outcome } from './types';

const requestLastFamilyUpdateSaga = loader(actions.requestLastFamilyUpdate, {
  run: () => request(api.getLastFamilyUpdate),
  failed: quietly,
});

const getWFHLocationDetailsSaga = loader(actions.getWFHLocationDetails, {
  // Someone may not have stored a home place yet; the empty object then leads to an empty form
  // instead of an error.
  run: () => orNone(request(api.getWFHLocationDetails), {}),
});

const getWFHLocationListSaga = loader(actions.getWFHLocationList, {
  run: () => request(api.getWFHLocationList),
});

/**
 * Maps a level to the query parameter for the region around it: level "city" within "1" asks for
 * `provinceID=1`.
 */
const around = { city: 'provinceID', district: 'cityID', 'sub-district': 'districtID' };

const requestRegionsSaga = loader(actions.requestRegions, {
  run: ({ level, within }) => request(getRegions, level, { [around[level]]: within }),
});

const getERTRelationShipsListSaga = loader(actions.getERTRelationshipsList, {
  run: () => request(api.getERTRelationshipsList),
});

const getResidenceStatusListSaga = loader(actions.getResidenceStatusList, {
  run: () => request(api.getResidenceStatusList),
});

const requestFamilyMembersSaga = loader(actions.requestFamilyMembers, {
  run: () => request(api.requestFamilyMembers),
});

const getFamilyMemberDetailsSaga = loader(actions.getFamilyMemberDetails, {
  run: ({ memberID }) => request(api.getFamilyMemberDetails, memberID),
});

const getCovidInfoFamilyMembersSaga = loader(actions.getCovidInfoFamilyMembersList, {
  run: () => request(api.getCovidInfoFamilyMembersList),
});

/** The screen shows the backend's message. */
function* tellWhy(failure: Failure, { callback }: { callback: Outcome }) {
  // A 401 goes to the common handling, and the callback is not called.
  if (failure.status === 401) yield* handleErrors(failure);
  else yield* answer(callback, false, failure.reply?.message);
}

const updateWFHDataSaga = worker(actions.updateWFHData, {
  repeatable: true,
  once: true,
  busy: true,
  *run({ data, callback }) {
    const { message } = yield* request(api.updateWFHData, data);
    yield* answer(callback, true, message);
  },
  failed: tellWhy,
});

const deleteFamilyMemberSaga = sender(actions.deleteFamilyMember, {
  once: ({ id }) => id,
  send: ({ id }) => request(api.deleteFamilyMember, id),
  tells: () => true,
  failed: tellWhy,
});

/** A failed step does not stop the others. `reasons` collects the backend's messages. */
function* attempt<Value>(
  step: (value: Value) => SagaGenerator<Value>,
  value: Value,
  reasons?: Set<string>,
): SagaGenerator<Value> {
  // Must not throw for a failed request: the steps run together in `all`, which cancels the rest
  // as soon as one throws. The unchanged value is returned instead, so its `photo` or `isEdited`
  // still shows what remains to be done.
  try {
    return yield* step(value);
  } catch (error) {
    if (error instanceof Failure) {
      if (error.status === 401) yield* handleErrors(error);
      else if (error.reply?.message) reasons?.add(error.reply.message);
    }
    return value;
  }
}

const addMember = sendingOnce({
  isExact: true,
  send: (member: FamilyMemberBody) => request(api.addFamilyMember, member),
  // These three do not come back as they were sent, if at all.
  *recover({ userId, age, familyRelationshipID, ...told }) {
    // The list serves to narrow the search by national ID; the details of each candidate are then
    // compared with all that was sent. Without a full match the result is undefined, and the
    // member is sent again.
    const members = (yield* look(request(api.requestFamilyMembers))) ?? [];
    for (const { ID } of members.filter(({ nationalId }) => nationalId === told.nationalId)) {
      const stored = yield* look(request(api.getFamilyMemberDetails, ID));
      if (holds(stored, told)) return { data: { ID } };
    }
    return undefined;
  },
});

function* saveMember({ ID, saved }: MemberDraft, member: FamilyMemberBody) {
  // Nothing is sent if the member equals the one saved before. The comparison depends on the order
  // of the keys, which is the same as long as `bodyOf` builds both. It includes the age, so a
  // birthday between two saves leads to an update.
  if (ID && JSON.stringify(saved) === JSON.stringify(member)) return ID;
  const { data } = ID
    ? yield* request(api.updateFamilyMember, { id: ID, ...member })
    : yield* addMember(member);
  // A reply to an update may lack the ID; the known one is then kept.
  return data?.ID ?? ID ?? '';
}

function* sendPhoto(entry: VaccinationDraft): SagaGenerator<VaccinationDraft> {
  const { photo } = entry;
  if (!photo) return entry;
  const form = yield* call(files.form, photo);
  const { data } = yield* request(api.uploadVaccineCertificate, form);
  // The photo is dropped only after its upload, so a failed one is still there for the next save.
  return { ...entry, photo: undefined, certificate: data?.id };
}

const addVaccination = sendingOnce({
  isExact: true,
  send: ({ memberID, entry }: { memberID: string; entry: VaccinationDraft }) =>
    request(api.addFamilyVaccineInfo, memberID, vaccinationBodyOf(entry)),
  // The vaccination has no id to search by, so it is recognised by its content.
  *recover({ memberID, entry }) {
    const member = yield* look(request(api.getFamilyMemberDetails, memberID));
    const stored = member?.vaccinationInfos?.find(isStoredAs(entry));
    return stored && { data: { id: stored.id } };
  },
});

const saveVaccination = (memberID: string) =>
  function* (entry: VaccinationDraft): SagaGenerator<VaccinationDraft> {
    const { id, isEdited } = entry;
    if (!isEdited) return entry;
    if (id) {
      const body = vaccinationBodyOf(entry);
      yield* request(api.updateFamilyVaccineInfo, memberID, { id, ...body });
      return { ...entry, isEdited: false };
    }
    const { data } = yield* addVaccination({ memberID, entry });
    // The id can still be missing here if the reply has none; `findIds` fills it in when the form
    // stays open.
    return { ...entry, id: data?.id, isEdited: false };
  };

const findIds = (memberID: string) =>
  function* (entries: VaccinationDraft[]): SagaGenerator<VaccinationDraft[]> {
    const { data } = yield* request(api.getFamilyMemberDetails, memberID);
    return withIds(entries, data?.vaccinationInfos);
  };

const saveFamilyMemberSaga = worker(actions.saveFamilyMember, {
  once: true,
  busy: true,
  *run({ draft, member, callback }) {
    // Comes first because the vaccinations need the member's ID. If it fails, the run ends here
    // and `failed` answers.
    const ID = yield* call(saveMember, draft, member);
    // A set, so that a message several steps have in common is shown once.
    const reasons = new Set<string>();
    let vaccinations = yield* all(
      draft.vaccinations.map((entry) => call(attempt<VaccinationDraft>, sendPhoto, entry, reasons)),
    );
    // While a photo is still unsent, no vaccination is saved at all, as its entry would go out
    // without the new certificate. All of them stay edited for the next save.
    if (!vaccinations.some(({ photo }) => photo))
      vaccinations = yield* all(
        vaccinations.map((entry) =>
          call(attempt<VaccinationDraft>, saveVaccination(ID), entry, reasons),
        ),
      );
    // The form then stays open. To change or delete saved vaccinations there, it needs their ids.
    const isUnfinished = vaccinations.some(({ isEdited }) => isEdited);
    // Example: of two new vaccinations one was saved without an id in the reply and the other
    // failed. If all were saved, the extra request is not needed.
    if (isUnfinished && vaccinations.some(({ id, isEdited }) => !id && !isEdited))
      vaccinations = yield* call(attempt<VaccinationDraft[]>, findIds(ID), vaccinations);
    // Goes to the form even after failed steps. `saved` lets the next save skip the member, and
    // the entries still marked as edited are the ones to repeat.
    const left = { ...draft, ID, saved: member, vaccinations };
    yield* answer(callback, left, [...reasons].join('\n'));
  },
  *failed(failure, { callback }) {
    // Reached when the member could not be saved. The undefined draft tells the form that there is
    // nothing new to take over.
    if (failure.status === 401) yield* handleErrors(failure);
    else yield* answer(callback, undefined, failure.reply?.message);
  },
});

const deleteVaccinationCertificateSaga = sender(actions.deleteVaccinationCertificate, {
  isExact: true,
  once: ({ vaccineID }) => vaccineID,
  send: ({ memberID, vaccineID }) => request(api.deleteVaccinationCertificate, memberID, vaccineID),
  // After a lost answer the form still shows the vaccination, and the backend refuses to delete it twice.
  *recover({ memberID, vaccineID }) {
    const member = yield* look(request(api.getFamilyMemberDetails, memberID));
    // The vaccination counts as deleted only if the member was loaded and no longer has it. If the
    // member could not be loaded, the outcome stays open.
    return member && !member.vaccinationInfos?.some(({ id }) => id === vaccineID) ? {} : undefined;
  },
});

const deleteFamilyCovidInfoSaga = sender(actions.deleteFamilyCovidInfo, {
  once: ({ id }) => id,
  send: ({ id }) => request(api.deleteFamilyCovidInfo, id),
});

/**
 * A saga has to be in this list to run, since `contents.ts` passes on nothing else as workers.
 */
export const familyMemberSagas = [
  requestLastFamilyUpdateSaga,
  getWFHLocationDetailsSaga,
  getWFHLocationListSaga,
  requestRegionsSaga,
  updateWFHDataSaga,
  getERTRelationShipsListSaga,
  getResidenceStatusListSaga,
  requestFamilyMembersSaga,
  getFamilyMemberDetailsSaga,
  saveFamilyMemberSaga,
  deleteFamilyMemberSaga,
  deleteVaccinationCertificateSaga,
  getCovidInfoFamilyMembersSaga,
  deleteFamilyCovidInfoSaga,
];
