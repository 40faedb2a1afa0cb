/*
 * Connects the challenge actions to the backend. The loaders fetch lists and details, while the
 * senders and the one worker carry out changes the user asked for. They share no state of their
 * own: what a saga needs comes with its action, and what happens afterwards goes through callbacks
 * or navigation. Photos travel apart from posts, as the upload answers with an id that a later
 * action sends along.
 */
import { call } from 'typed-redux-saga';

import { Failure } from '@/core/backend/api';
import { handleErrors } from '@/core/backend/handle-errors';
import { request } from '@/core/backend/request';
import { sender } from '@/core/backend/sender';
import { answer, worker } from '@/core/backend/worker';
import { loader } from '@/core/loading/loader';
import { navigateToChallenge } from '@/core/navigation/destinations';
import { files } from '@/platform/files';

import * as actions from './actions';
import * as api from './api';

const pageSize = 10;

const requestChallengeListSaga = loader(actions.requestChallengeList, {
  isPaged: true,
  run: ({ pageNo }) => request(api.requestChallengeListAPI, { pageNo, pageSize }),
});

const requestChallengeDetailsSaga = loader(actions.requestChallengeDetails, {
  run: ({ id }) => request(api.requestChallengeDetailsAPI, id),
});

// The replies for posts and rankings have page numbers, but always contain everything.
const requestMyPostListSaga = loader(actions.requestMyPostList, {
  // Passes on `data` alone, so the page numbers of the reply don't reach the loader.
  *run({ id, userId }) {
    const { data } = yield* request(api.requestMyPostListAPI, id, userId);
    return { data };
  },
});

const requestChallengeLeaderboardSaga = loader(actions.getChallengeLeaderboard, {
  *run({ challengeID }) {
    const { data } = yield* request(api.requestLeaderBoardAPI, challengeID);
    // The entries lie one level deeper than in the other replies. If the outer `data` is missing,
    // the result is `{ data: undefined }` and nothing throws.
    return { data: data?.data };
  },
});

const requestToStartChallengeSaga = sender(actions.requestToStartChallenge, {
  once: ({ id }) => id,
  send: ({ id }) => request(api.requestStartChallengeAPI, id),
  *failed(failure) {
    // This comes first: `handleErrors` may open the sign-in, which must stay on top.
    navigateToChallenge();
    yield* handleErrors(failure);
  },
});

const requestToQuitSaga = worker(actions.quitChallenge, {
  once: (id) => id,
  busy: true,
  *run(id) {
    yield* request(api.requestQuitChallengeAPI, id);
    // An error thrown by the request skips this line, so this navigation follows a request that
    // went through.
    navigateToChallenge();
  },
  // The list shows whether the user still takes part.
  lost: () => navigateToChallenge(),
});

const requestChallengeAddPostSaga = sender(actions.requestToAddPost, {
  once: ({ id }) => id,
  send: ({ id, data }) => request(api.requestCreatePostAPI, id, data),
  seenIn: 'challenge.my_post_title',
});

const requestChallengeChangePhotoSaga = sender(actions.requestToChangeImage, {
  once: ({ id }) => id,
  send: ({ id, data }) => request(api.requestChangeImageAPI, id, data),
});

const requestToRemovePostSaga = sender(actions.removeMyPostList, {
  once: ({ id }) => id,
  send: ({ id }) => request(api.requestRemovePostAPI, id),
});

const uploadImageSaga = sender(actions.uploadImage, {
  // Not its path: a photo that is chosen again during its upload counts as a new one.
  once: ({ file }) => file,
  repeatable: true,
  busy: ({ isAwaited }) => !!isAwaited,
  *send({ file }) {
    const form = yield* call(files.form, file);
    const { data } = yield* request(api.uploadImageApi, form);
    // A reply without an id is made a failure, so that no missing id is returned as a success.
    if (!data) throw new Failure({ message: 'The photo got no id' });
    return data;
  },
  tells: (id: string) => id,
  *failed(failure, { callback }) {
    // The caller hears of the failure first, as `undefined` in place of an id, and can stop its
    // next step before the error is handled.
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
