import { navigateTo } from '@/core/navigation';

export interface GuestAccountRoutes {
  ChangePassword: undefined;
}

declare module '@/core/navigation' {
  interface Routes extends GuestAccountRoutes {}
}

export const navigateToChangePassword = navigateTo('ChangePassword');
