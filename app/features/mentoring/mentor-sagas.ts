/*
 * Carries out what a mentor asks of the backend: the profile, the session lists, changes to
 * sessions, covers and the buildings. The shared builders wrap each job, and the code here
 * supplies the request and, where it matters, what to do when the outcome is unclear. Saving a
 * profile and deleting a certificate both end by running the profile loader, so the profile
 * afterwards is what the backend has stored.
 */
import { call } from 'typed-redux-saga';

import { orNone, request } from '@/core/backend/request';
import { look, sender, sendingOnce } from '@/core/backend/sender';
import { answer, answerCodes, worker } from '@/core/backend/worker';
import { loader } from '@/core/loading/loader';
import { files } from '@/platform/files';

import * as actions from './actions';
import * as api from './api';
import { NO_SESSIONS } from './none-yet';
import type { MentorCertificate } from './types';

const requestMentorProfileSaga = loader(actions.requestMentorProfile, {
  *run() {
    // With this code the load still succeeds, with undefined as the profile.
    const { data: profile } = yield* orNone(
      request(api.requestMentorProfileAPI),
      undefined,
      [70004],
    );
    return { data: { profile } };
  },
});

type SavedProfile = ReturnType<typeof actions.saveMentorProfile>['payload'];

const saveProfile = sendingOnce({
  send: ({ data, isEditing }: Pick<SavedProfile, 'data' | 'isEditing'>) =>
    request(api.requestSaveMentorProfileAPI, data, isEditing),
  // A mentor has only one profile: the backend refuses a second.
  *resend({ data, isEditing }) {
    // May give nothing. The ids then fall back to null and `isEditing` alone decides how the
    // profile is sent.
    const profile = yield* look(request(api.requestMentorProfileAPI));
    // New certificates may have been stored and have ids now. Without these they would be stored twice.
    const idOf = ({ idCertificate, name, organization }: MentorCertificate) =>
      idCertificate ??
      profile?.certificates?.find(
        (stored) => stored.name === name && stored.organization === organization,
      )?.idCertificate ??
      null;
    // A certificate that has an id keeps it. One without takes the id of the stored certificate
    // with the same name and organization, and gets null if there is no such match. Both fields
    // must be exactly equal.
    const certificates = data.certificates.map((each) => ({ ...each, idCertificate: idOf(each) }));
    const known = { ...data, certificates };
    // A stored profile turns the save into an edit, even if the user set out to create one.
    return yield* request(api.requestSaveMentorProfileAPI, known, isEditing || !!profile);
  },
});

const requestSaveMentorProfileSaga = worker(actions.saveMentorProfile, {
  once: true,
  busy: true,
  *run({ data, isEditing, callback }) {
    // The order matters: the reload must follow the save to read the ids of new certificates. The
    // callback comes last and gets the result of the reload, not of the save.
    yield* saveProfile({ data, isEditing });
    const isReloaded = yield* requestMentorProfileSaga({});
    yield* answer(callback, isReloaded);
  },
});

const requestDeleteMentorProfileCertificateSaga = sender(actions.deleteMentorCertificate, {
  // The id is the key here, so deleting one certificate is told apart from deleting another.
  once: ({ id }) => id,
  *send({ id }) {
    yield* request(api.requestDeleteMentorCertificateAPI, id);
    // Runs after the delete, so that the profile is read without this certificate.
    yield* requestMentorProfileSaga({});
  },
});

/**
 * Loads one page of ten sessions. The codes in `NO_SESSIONS` give an empty list instead of a
 * failure.
 */
const mentorSessions = (status: 'ACTIVE' | 'FINISH', pageNo: number) =>
  orNone(request(api.requestMentorSessionsAPI, { pageNo, pageSize: 10, status }), [], NO_SESSIONS);

const requestMentorSessionsActiveSaga = loader(actions.requestMentorSessionListActive, {
  isPaged: true,
  run: ({ pageNo }) => mentorSessions('ACTIVE', pageNo),
});

const requestMentorSessionsFinishedSaga = loader(actions.requestMentorSessionListFinished, {
  isPaged: true,
  run: ({ pageNo }) => mentorSessions('FINISH', pageNo),
});

const requestToCreateSessionSaga = sender(actions.requestToCreateSession, {
  send: ({ body }) => request(api.requestToCreateSessionAPI, body),
  // Each session has its own cover, so the cover tells whether it is there.
  *recover({ body }) {
    const query = { pageNo: 1, pageSize: 50, status: 'ACTIVE' } as const;
    const sessions = yield* look(request(api.requestMentorSessionsAPI, query));
    // Looks through one page of at most 50 active sessions. `{}` serves as the answer when the
    // cover is found; undefined means that it was not found or that the look gave nothing.
    return sessions?.some(({ image }) => image === body.image) ? {} : undefined;
  },
  failed: answerCodes(70008, 70015, 110000, 110004, 110005, 110008, 110011, 110014),
});

const requestToUpdateSessionSaga = sender(actions.requestToUpdateSession, {
  once: ({ id }) => id,
  send: ({ id, body }) => request(api.requestToUpdateSessionAPI, id, body),
});

const requestToCancelSessionSaga = sender(actions.requestToCancelSession, {
  once: ({ id }) => id,
  send: ({ id }) => request(api.requestToCancelSessionAPI, id),
  // The list below shows whether the session is still there.
  lost: ({ onLost }) => onLost(),
  failed: answerCodes(70007),
});

const requestToUploadSessionImageSaga = worker(actions.requestToUploadSessionImage, {
  once: true,
  repeatable: true,
  busy: true,
  *run({ file, callback }) {
    const form = yield* call(files.form, file);
    const { data } = yield* request(api.requestToUploadSessionImageAPI, form);
    // Without data the callback is not called, so the form keeps the cover it had.
    if (data) yield* answer(callback, data.imageId, data.imageUrl);
  },
});

const requestToDeleteSessionImageSaga = sender(actions.requestToDeleteSessionImage, {
  once: ({ id }) => id,
  send: ({ id }) => request(api.requestToDeleteSessionImageAPI, id),
  // The picture may be deleted, so the form must not send its id.
  lost: ({ callback }) => answer(callback),
});

const requestBuildingsSaga = loader(actions.requestBuildings, {
  run: () => request(api.requestBuildingListAPI),
});

/**
 * `contents.ts` hands this list on as workers, so a new saga has to be added here to take part.
 */
export const mentorSagas = [
  requestMentorProfileSaga,
  requestSaveMentorProfileSaga,
  requestDeleteMentorProfileCertificateSaga,
  requestMentorSessionsActiveSaga,
  requestMentorSessionsFinishedSaga,
  requestToCreateSessionSaga,
  requestToUpdateSessionSaga,
  requestToCancelSessionSaga,
  requestToUploadSessionImageSaga,
  requestToDeleteSessionImageSaga,
  requestBuildingsSaga,
];
