/*
 * Lists the parameters of the documents screens, merges them into the shared Routes and creates
 * the functions that open three of the screens.
 */
import { navigateTo, pushTo } from '@/core/navigation/navigation';

export interface DocumentsRoutes {
  DocumentsContainer: undefined;
  FolderContainer: { folderId: string; folderName?: string };
  FileContainer: { fileId: string };
  DocumentsSearchContainer: undefined;
}

declare module '@/core/navigation/navigation' {
  interface Routes extends DocumentsRoutes {}
}

export const navigateToFolder = pushTo('FolderContainer');
export const navigateToFile = navigateTo('FileContainer');
export const navigateToDocumentSearch = navigateTo('DocumentsSearchContainer');
