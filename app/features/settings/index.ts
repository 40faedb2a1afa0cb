/*
 * Names the settings screens up front and imports their code when `contents` is called.
 */
import type { Feature } from '@/core/store/feature';

import type { SettingsRoutes } from './routes';

export const settings: Feature<SettingsRoutes> = {
  screens: { Settings: {}, BiometricChangeContainer: {}, ChangeLanguage: {} },
  contents: () => import('./contents'),
};
