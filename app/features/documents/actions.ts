/*
 * Defines the Redux actions through which the library's screens ask for folders, files, searches
 * and downloads. Those built with `createLoadAction` name the type of their result first and their
 * parameters second; the others are plain actions with a payload.
 */
import { createAction } from '@reduxjs/toolkit';

import { createLoadAction } from '@/core/loading/loaded';

import type { LibraryItem, Order, SearchGroup } from './types';

export const getAllCategories = createLoadAction<LibraryItem[], { order: Order }>(
  'DOCUMENTS/REQUEST_ALL_CATEGORIES',
);
export const getFolderContent = createLoadAction<LibraryItem[], { folderId: string; order: Order }>(
  'DOCUMENTS/REQUEST_FOLDER_CONTENT',
);
/**
 * The order travels with the entries, so a folder's content cannot be separated from the order it
 * belongs to.
 */
export const addToFolders = createAction<{
  folderId: string;
  order: Order;
  content: LibraryItem[];
}>('DOCUMENTS/ADD_TO_FOLDERS');
/** The folder will be reloaded when it is next opened. */
export const forgetFolder = createAction<string>('DOCUMENTS/FORGET_FOLDER');

export const getFile = createLoadAction<LibraryItem, { fileId: string }>(
  'DOCUMENTS/REQUEST_FILE_INFO',
);
/** `fileIds`: one, or several joined by "|". */
export const downloadFiles = createAction<{ fileIds: string; contentName: string }>(
  'DOCUMENTS/DOWNLOAD_FILES',
);

export const searchFiles = createAction<{ keyword: string; pageNo: number }>(
  'DOCUMENTS/REQUEST_SEARCH_FILES',
);
/**
 * Repeats the keyword and page number of the request, which tie a page of results to its search.
 */
export const setSearchFiles = createAction<{
  keyword: string;
  pageNo: number;
  data: SearchGroup[];
}>('DOCUMENTS/SET_SEARCH_FILES');
