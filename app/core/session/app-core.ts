import { loadedReducer } from '../loading/loaded';
import { progressReducer } from '../loading/progress';
import type { Feature } from '../store/feature';
import { appReducer } from './app-reducer';
import { appSagas } from './app-sagas';

/** Core's own slices and workers, mounted like those of a feature. */
export const appCore: Feature = {
  reducers: { appReducer, progressReducer, loadedReducer },
  workers: appSagas,
  persisted: { appReducer: ['selectedLanguage', 'latestBookedBuilding', 'intro'] },
  // Everything that decides about the lock is protected, too. Otherwise it could be switched off in the open storage.
  persistedSecret: {
    appReducer: [
      'tokens',
      'profile',
      'PIN',
      'pinCreated',
      'failedPinCount',
      'biometric',
      'onboarded',
      'pinOwner',
      'pushToken',
      'hasOldPushToken',
    ],
  },
};
