/*
 * Registers the actions and screen names of guest accounts, while sagas and components wait for
 * the import.
 */
import type { Feature } from '@/core/store/feature';

import * as actions from './actions';
import type { GuestAccountRoutes } from './routes';

export const guestAccount: Feature<GuestAccountRoutes> = {
  actions,
  screens: { GuestLogin: {}, GuestRegister: {}, ForgotPassword: {}, ChangePassword: {} },
  contents: () => import('./contents'),
};
