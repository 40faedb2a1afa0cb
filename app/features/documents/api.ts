import { Api, backgroundFilesDownload, path, type Envelope, type Token } from '@/core/backend/api';
import { EnvConfig } from '@/core/settings';

import type { LibraryItem, Order, SearchGroup } from './types';

const ApiEndpoint = {
  GET_ALL_CATEGORIES: '/doc/folder',
  GET_FOLDER_CONTENT: (id: string) => path`/doc/folder/${id}`,
  GET_FILE: (id: string) => path`/doc/file/${id}`,
  GET_FILE_IMAGE: (id: string) => path`/doc/file/${id}/image`,
  GET_SEARCH_FILES: '/doc/file/search-file',
  DOWNLOAD_FILES: '/doc/download',
};

export const getAllCategoriesAPI = (token: Token, query: { order: Order }) =>
  Api<Envelope<LibraryItem[]>>(ApiEndpoint.GET_ALL_CATEGORIES, 'GET', token, query);

export const getFolderContentAPI = (token: Token, query: { order: Order }, folderId: string) =>
  Api<Envelope<LibraryItem[]>>(ApiEndpoint.GET_FOLDER_CONTENT(folderId), 'GET', token, query);

export const getFileAPI = (token: Token, fileId: string) =>
  Api<Envelope<LibraryItem>>(ApiEndpoint.GET_FILE(fileId), 'GET', token);

/** The folder's field is `id`, as everywhere in the library. */
type FoundFolder = Omit<SearchGroup, 'folderId'> & { id: string };

export const getSearchFiles = (
  token: Token,
  query: { pageNo: number; pageSize: number; keyword: string },
) => Api<Envelope<FoundFolder[]>>(ApiEndpoint.GET_SEARCH_FILES, 'GET', token, query);

/** The address of a preview. It is public. */
export const previewOf = (fileId: string) =>
  EnvConfig.BASE_URL + ApiEndpoint.GET_FILE_IMAGE(fileId);

/** Saves one file as it is; a folder, or several ids joined by "|", as a zip. */
export const downloadFiles = (query: { ids: string; token: Token }, fileName: string) =>
  backgroundFilesDownload(ApiEndpoint.DOWNLOAD_FILES, query, fileName);
