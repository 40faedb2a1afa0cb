/*
 * Bundles the sagas and screens for guest accounts, which `index.ts` imports on demand. The keys
 * of the screens are the route names, without the ending of the components.
 */
import type { Contents } from '@/core/store/feature';

import type { GuestAccountRoutes } from './routes';
import { guestRegistersSagas } from './sagas';
import ChangePasswordContainer from './screens/ChangePasswordContainer';
import ForgotPasswordContainer from './screens/ForgotPasswordContainer';
import GuestLoginContainer from './screens/GuestLoginContainer';
import GuestRegisterContainer from './screens/GuestRegisterContainer';

/**
 * The same keys stand in `index.ts`, so a new screen has to be added in both places.
 */
const contents: Contents<GuestAccountRoutes> = {
  workers: guestRegistersSagas,
  screens: {
    GuestLogin: () => GuestLoginContainer,
    GuestRegister: () => GuestRegisterContainer,
    ForgotPassword: () => ForgotPasswordContainer,
    ChangePassword: () => ChangePasswordContainer,
  },
};

export default contents;
