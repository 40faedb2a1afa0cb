import { navigateTo } from '@/core/navigation';

export interface DocumentsRoutes {
  DocumentsContainer: undefined;
}

declare module '@/core/navigation' {
  interface Routes extends DocumentsRoutes {}
}

export const navigateToDocuments = navigateTo('DocumentsContainer');
