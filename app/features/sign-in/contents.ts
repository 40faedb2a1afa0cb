/*
 * Gathers the sagas and screens of signing in as the default export, in the shape that a feature's
 * `contents` must resolve to.
 */
import type { Routes } from '@/core/navigation/navigation';
import type { Contents } from '@/core/store/feature';

import type { SignInRoutes } from './routes';
import { signInSagas } from './sagas';
import AuthContainer from './screens/AuthContainer';
import CompletedContainer from './screens/CompletedContainer';
import DualAuthLoginContainer from './screens/DualAuthLoginContainer';
import MainLoginContainer from './screens/MainLoginContainer';
import PinContainer from './screens/PinContainer';

/**
 * `MainLogin` and `Auth` are picked from the app's routes and added to `SignInRoutes`, so the type
 * demands a screen for all five.
 */
const contents: Contents<SignInRoutes & Pick<Routes, 'MainLogin' | 'Auth'>> = {
  workers: signInSagas,
  screens: {
    MainLogin: () => MainLoginContainer,
    Auth: () => AuthContainer,
    DualAuthLogin: () => DualAuthLoginContainer,
    PIN: () => PinContainer,
    Completed: () => CompletedContainer,
  },
};

export default contents;
