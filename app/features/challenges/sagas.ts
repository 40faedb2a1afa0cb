import { call, select } from 'typed-redux-saga';

import { Failure } from '@/core/api';
import { setLoading } from '@/core/app-actions';
import { tokenObject } from '@/core/app-selectors';
import { navigateToChallenge } from '@/core/destinations';
import { handleErrors } from '@/core/handle-errors';
import { loader } from '@/core/loader';
import { request } from '@/core/request';
import { sender } from '@/core/sender';
import { answer, overlay, worker } from '@/core/worker';
import { files } from '@/platform/files';

import * as actions from './actions';
import * as api from './api';

const pageSize = 10;

const requestChallengeListSaga = loader(actions.requestChallengeList, {
  isPaged: true,
  run: ({ pageNo }) => request((token) => api.requestChallengeListAPI(token, { pageNo, pageSize })),
});

const requestChallengeDetailsSaga = loader(actions.requestChallengeDetails, {
  run: ({ id }) => request((token) => api.requestChallengeDetailsAPI(token, id)),
});

// Posts and rankings tell a page, but can be asked for as a whole only.
const requestMyPostListSaga = loader(actions.requestMyPostList, {
  *run({ id, userId }) {
    const { data } = yield* request((token) => api.requestMyPostListAPI(token, id, userId));
    return { data };
  },
});

const requestChallengeLeaderboardSaga = loader(actions.getChallengeLeaderboard, {
  *run({ challengeID }) {
    const { data } = yield* request((token) => api.requestLeaderBoardAPI(token, challengeID));
    return { data: data?.data };
  },
});

const requestToStartChallengeSaga = worker(actions.requestToStartChallenge, {
  once: ({ id }) => id,
  busy: overlay,
  *run({ id, callback }) {
    yield* request((token) => api.requestStartChallengeAPI(token, id));
    yield* answer(callback);
  },
  *failed(failure) {
    yield* handleErrors(failure);
    navigateToChallenge();
  },
});

const requestToQuitSaga = worker(actions.quitChallenge, {
  once: (id) => id,
  busy: overlay,
  *run(id) {
    yield* request((token) => api.requestQuitChallengeAPI(token, id));
    navigateToChallenge();
  },
});

const requestChallengeAddPostSaga = sender(actions.requestToAddPost, {
  once: ({ id }) => id,
  send: ({ id, data }) => request(api.requestCreatePostAPI, id, data),
  // A post is known by its photo. One with other words takes the place of the first.
  *recover({ id, data }, { isSame }) {
    const { id: userId = '' } = yield* select(tokenObject);
    const { data: posts = [] } = yield* request(api.requestMyPostListAPI, id, userId);
    const first = posts.find(({ imageUrl }) => imageUrl?.includes(data.imageId));
    if (!first || isSame) return first && {};
    const reply = yield* request(api.requestCreatePostAPI, id, data);
    yield* request(api.requestRemovePostAPI, first.id);
    return reply;
  },
});

const requestChallengeChangePhotoSaga = worker(actions.requestToChangeImage, {
  once: ({ id }) => id,
  busy: overlay,
  *run({ id, data, callback }) {
    yield* request((token) => api.requestChangeImageAPI(token, id, data));
    yield* answer(callback);
  },
});

const requestToRemovePostSaga = worker(actions.removeMyPostList, {
  once: ({ id }) => id,
  busy: overlay,
  *run({ id, callback }) {
    yield* request((token) => api.requestRemovePostAPI(token, id));
    yield* answer(callback);
  },
});

const uploadImageSaga = worker(actions.uploadImage, {
  once: ({ file }) => file.path,
  repeatable: true,
  busy: ({ isAwaited }) => isAwaited && setLoading,
  *run({ file, callback }) {
    const form = yield* call(files.form, file);
    const { data } = yield* request((token) => api.uploadImageApi(token, form));
    if (!data) throw new Failure({ message: 'The photo got no id' });
    yield* answer(callback, data);
  },
  *failed(failure, { callback }) {
    yield* answer(callback, undefined);
    yield* handleErrors(failure);
  },
});

export const challengeSagas = [
  requestChallengeListSaga,
  requestChallengeDetailsSaga,
  requestMyPostListSaga,
  requestChallengeLeaderboardSaga,
  requestToStartChallengeSaga,
  requestToQuitSaga,
  requestChallengeAddPostSaga,
  requestChallengeChangePhotoSaga,
  requestToRemovePostSaga,
  uploadImageSaga,
];
