import type { Feature } from '@/core/feature';

import type { SettingsRoutes } from './routes';

export const settings: Feature<SettingsRoutes> = {
  screens: { Settings: {}, BiometricChangeContainer: {}, ChangeLanguage: {} },
  contents: () => import('./contents'),
};
