import type { Contents } from '@/core/feature';

import type { SettingsRoutes } from './routes';
import SettingsContainer from './screens/SettingsContainer';
import BiometricChangeContainer from './screens/BiometricChangeContainer';
import ChangeLanguageContainer from './screens/ChangeLanguageContainer';

const contents: Contents<SettingsRoutes> = {
  screens: {
    Settings: () => SettingsContainer,
    BiometricChangeContainer: () => BiometricChangeContainer,
    ChangeLanguage: () => ChangeLanguageContainer,
  },
};

export default contents;
