import { navigateTo } from '@/core/navigation';

export interface NewJoinerRoutes {
  NewJoinerContainer: undefined;
}

declare module '@/core/navigation' {
  interface Routes extends NewJoinerRoutes {}
}

export const navigateToChecklist = navigateTo('NewJoinerContainer');
export const navigateToHome = navigateTo('HomeStack');
