import type { Feature } from '@/core/feature';

import type { SettingsRoutes } from './routes';

export const settings: Feature<SettingsRoutes> = {
  screens: {
    Settings: () => import('./screens/SettingsContainer'),
    BiometricChangeContainer: () => import('./screens/BiometricChangeContainer'),
    ChangeLanguage: () => import('./screens/ChangeLanguageContainer'),
  },
};
