/*
 * Bundles the feature's sagas with its four screens for the store and the navigation. The screens
 * are keyed by route name, and each is given as a function that returns the component.
 */
import type { Contents } from '@/core/store/feature';

import type { DocumentsRoutes } from './routes';
import { documentsSagas } from './sagas';
import DocumentsContainer from './screens/DocumentsContainer';
import DocumentsSearchContainer from './screens/DocumentsSearchContainer';
import FileContainer from './screens/FileContainer';
import FolderContainer from './screens/FolderContainer';

const contents: Contents<DocumentsRoutes> = {
  workers: documentsSagas,
  screens: {
    DocumentsContainer: () => DocumentsContainer,
    FolderContainer: () => FolderContainer,
    FileContainer: () => FileContainer,
    DocumentsSearchContainer: () => DocumentsSearchContainer,
  },
};

export default contents;
