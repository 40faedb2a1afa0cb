import { createReducer } from '@reduxjs/toolkit';

import { addToFolders, forgetFolder, rememberKeyword } from './actions';

type Folder = Omit<ReturnType<typeof addToFolders>['payload'], 'folderId'>;

interface DocumentsState {
  /** Folders by their id, as they were last seen: one that is opened again shows at once. */
  folders: Record<string, Folder | undefined>;
  /** What was searched for last. It may be empty: that finds everything. */
  keyword?: string;
}

const initialState: DocumentsState = { folders: {} };

export const documentsReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(addToFolders, (state, { payload: { folderId, ...folder } }) => {
      state.folders[folderId] = folder;
    })
    .addCase(forgetFolder, (state, { payload }) => {
      delete state.folders[payload];
    })
    .addCase(rememberKeyword, (state, { payload }) => {
      state.keyword = payload;
    }),
);

declare module '@/core/state' {
  interface RootState {
    documentsReducer: DocumentsState;
  }
}
