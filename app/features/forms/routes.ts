import { navigateTo } from '@/core/navigation';

export interface FormsRoutes {
  FormsListContainer: undefined;
}

declare module '@/core/navigation' {
  interface Routes extends FormsRoutes {}
}

export const navigateToFormsList = navigateTo('FormsListContainer');
