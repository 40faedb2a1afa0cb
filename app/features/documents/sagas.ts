/*
 * Runs the requests of the documents feature: each worker answers one action, asks the backend and
 * hands the result to the store or to the screen that waits for it. Folder content is served from
 * the store when it was kept in the same order. A download is tried a second time if the token has
 * changed in the meantime, and the user follows it through toasts.
 */
import { call, delay, put, select, type SagaGenerator } from 'typed-redux-saga';

import { endsSignIn, handleErrors } from '@/core/backend/handle-errors';
import { orNone, request } from '@/core/backend/request';
import { worker } from '@/core/backend/worker';
import { loader } from '@/core/loading/loader';
import { setToaster, showCustomAlert, type Toast } from '@/core/overlay-actions';
import { token as tokenSelector } from '@/core/session/app-selectors';
import type { RootState } from '@/core/store/state';
import { translate } from '@/i18n';
import type { Outcome } from '@/platform/outcome';

import * as actions from './actions';
import * as api from './api';
import type { SearchGroup } from './types';

const requestAllCategoriesSaga = loader(actions.getAllCategories, {
  busy: ({ callback }) => !!callback,
  run: ({ order }) => request(api.getAllCategoriesAPI, { order }),
});

const requestFolderContentSaga = loader(actions.getFolderContent, {
  busy: ({ callback }) => !!callback,
  *run({ folderId, order }) {
    const kept = yield* select((state: RootState) => state.documentsReducer.folders[folderId]);
    // One entry is kept for each folder, in one order: after NAMEASC was kept, asking for NAMEDESC
    // goes to the backend and replaces it. To get a fresh reply in the same order, dispatch
    // forgetFolder first.
    if (kept?.order === order) return { data: kept.content };
    const reply = yield* request(api.getFolderContentAPI, { order }, folderId);
    const content = reply.data ?? [];
    yield* put(actions.addToFolders({ folderId, order, content }));
    return { data: content };
  },
});

const requestFileInfoSaga = loader(actions.getFile, {
  run: ({ fileId }) => request(api.getFileAPI, fileId),
});

function* findFiles(keyword: string, pageNo: number): SagaGenerator<SearchGroup[]> {
  const asked = request(api.getSearchFiles, { pageNo, pageSize: 10, keyword });
  // The backend answers with an error after the last page, and when it finds nothing.
  const { data = [] } = yield* orNone(asked, [], [0]);
  // The same folder can be on several pages with different files, so its id is not unique among the rows.
  return data.map(({ id, ...group }) => ({ ...group, folderId: id }));
}

const requestSearchFilesSaga = worker(actions.searchFiles, {
  latest: true,
  // The next pages load while the user reads.
  busy: ({ pageNo }) => pageNo === 1,
  *run({ keyword, pageNo }) {
    const data = yield* findFiles(keyword, pageNo);
    yield* put(actions.setSearchFiles({ keyword, pageNo, data }));
  },
});

function* download(ids: string, contentName: string): SagaGenerator<Outcome> {
  const token = (yield* select(tokenSelector)) ?? null;
  const outcome = yield* call(api.downloadFiles, { ids, token }, contentName);
  if (outcome.problem !== 'unavailable') return outcome;
  // The download gives no reason. If a guest's token has expired, this call renews it.
  yield* request(api.getAllCategoriesAPI, { order: 'NAMEASC' });
  // Compared with the token read before the first try: if it is unchanged, a second try would send
  // the same request, so the first outcome stands.
  const renewed = (yield* select(tokenSelector)) ?? null;
  if (renewed === token) return outcome;
  return yield* call(api.downloadFiles, { ids, token: renewed }, contentName);
}

const downloadFilesSaga = worker(actions.downloadFiles, {
  // The file id is the key, and FileContainer asks for the progress of a download with the same
  // id.
  once: ({ fileIds }) => fileIds,
  *run({ fileIds, contentName }) {
    const title = translate('documents.download.in_progress');
    yield* put(setToaster({ title, type: 'SUCCESS' }));
    const { problem } = yield* download(fileIds, contentName);
    if (!problem) {
      yield* tell({ title: translate('documents.download.completed'), type: 'SUCCESS' });
      return;
    }
    yield* tellFailure();
    // Only a refusal leads on to the storage permission alert; any other problem ends with the
    // toast.
    if (problem !== 'refused') return;
    // tellFailure has already waited 600 + 1200 ms before its toast, so the alert follows that
    // toast by 1800 ms and comes 3600 ms after the failure.
    yield* delay(1800);
    yield* put(
      showCustomAlert({
        type: 'PERMISSION_REQUIRED',
        title: 'Permission Required',
        body: 'You need to give storage permission to download the file',
      }),
    );
  },
  // A failure that ends the sign-in goes to the shared handler instead of the download toast.
  *failed(failure) {
    if (endsSignIn(failure)) yield* handleErrors(failure);
    else yield* tellFailure();
  },
});

const tellFailure = () => tell({ title: translate('documents.download.failed'), type: 'FAIL' });

/** Hides the previous toast first, so that the user notices the new one. */
function* tell(toast: Partial<Toast>): SagaGenerator<void> {
  yield* delay(600);
  yield* put(setToaster({ show: false }));
  yield* delay(1200);
  yield* put(setToaster(toast));
}

export const documentsSagas = [
  requestAllCategoriesSaga,
  requestFolderContentSaga,
  requestFileInfoSaga,
  requestSearchFilesSaga,
  downloadFilesSaga,
];
