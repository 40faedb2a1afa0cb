import { createReducer } from '@reduxjs/toolkit';

import { addPage, type Paged } from '@/core/loading/paging';

import { addToFolders, forgetFolder, setSearchFiles } from './actions';
import type { SearchGroup } from './types';

type Folder = Omit<ReturnType<typeof addToFolders>['payload'], 'folderId'>;

interface DocumentsState {
  /** Folders by their id, as they were last seen: one that is opened again shows at once. */
  folders: Record<string, Folder | undefined>;
  /** What was found last. The keyword may be empty: that finds everything. */
  found?: Paged<SearchGroup> & { keyword: string };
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
    .addCase(setSearchFiles, (state, { payload: { keyword, pageNo, data } }) => {
      state.found = { keyword, ...addPage(state.found?.rows, pageNo, data) };
    }),
);

declare module '@/core/store/state' {
  interface RootState {
    documentsReducer: DocumentsState;
  }
}
