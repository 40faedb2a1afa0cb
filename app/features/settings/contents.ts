/*
 * Gathers the settings screens as the default export, which the dynamic import of the feature
 * picks up.
 */
import type { Contents } from '@/core/store/feature';

import type { SettingsRoutes } from './routes';
import BiometricChangeContainer from './screens/BiometricChangeContainer';
import ChangeLanguageContainer from './screens/ChangeLanguageContainer';
import SettingsContainer from './screens/SettingsContainer';

const contents: Contents<SettingsRoutes> = {
  screens: {
    // Each entry is a function that returns the component, not the component itself.
    Settings: () => SettingsContainer,
    BiometricChangeContainer: () => BiometricChangeContainer,
    ChangeLanguage: () => ChangeLanguageContainer,
  },
};

export default contents;
