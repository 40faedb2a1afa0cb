import { createReducer } from '@reduxjs/toolkit';

import { addPage, type Paged } from '@/core/loading/paging';

import { addToFolders, forgetFolder, setSearchFiles } from './actions';
import type { SearchGroup } from './types';

type Folder = Omit<ReturnType<typeof addToFolders>['payload'], 'folderId'>;

interface DocumentsState {
  /** The last content of each folder, by its id, so that it is shown at once when opened again. */
  folders: Record<string, Folder | undefined>;
  /** The last search results. An empty keyword finds everything. */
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
