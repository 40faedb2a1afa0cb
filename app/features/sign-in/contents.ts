import type { Contents } from '@/core/feature';
import type { Routes } from '@/core/navigation';

import type { SignInRoutes } from './routes';
import { signInSagas } from './sagas';
import MainLoginContainer from './screens/MainLoginContainer';
import AuthContainer from './screens/AuthContainer';
import DualAuthLoginContainer from './screens/DualAuthLoginContainer';
import PinContainer from './screens/PinContainer';
import CompletedContainer from './screens/CompletedContainer';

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
