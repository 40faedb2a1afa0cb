/*
 * Adds the guest-account screens to the shared `Routes` interface by declaration merging and
 * builds a navigation function for three of them; `undefined` marks a screen without parameters.
 */
import { navigateTo } from '@/core/navigation/navigation';

export interface GuestAccountRoutes {
  GuestLogin: undefined;
  GuestRegister: undefined;
  ForgotPassword: undefined;
  ChangePassword: undefined;
}

declare module '@/core/navigation/navigation' {
  interface Routes extends GuestAccountRoutes {}
}

export const navigateToGuestLogin = navigateTo('GuestLogin');
export const navigateToGuestRegister = navigateTo('GuestRegister');
export const navigateToForgotPassword = navigateTo('ForgotPassword');
