/*
 * Bundles the feature's sagas and screens into one default export, typed by the feature's routes.
 * Each screen entry is a function that returns the component, not the component itself.
 */
import type { Contents } from '@/core/store/feature';

import type { FamilyCovidRoutes } from './routes';
import { familyCovidInfoSagas } from './sagas';
import DetailedConditionsContainer from './screens/DetailedConditionsContainer';
import FamilyCovidInformation from './screens/FamilyCovidInformation';
import FamilyCovidInformationChangeToNegative from './screens/FamilyCovidInformationChangeToNegative';

const contents: Contents<FamilyCovidRoutes> = {
  workers: familyCovidInfoSagas,
  screens: {
    FamilyCovidInformation: () => FamilyCovidInformation,
    DetailedConditionsContainer: () => DetailedConditionsContainer,
    FamilyCovidInformationChangeToNegative: () => FamilyCovidInformationChangeToNegative,
  },
};

export default contents;
