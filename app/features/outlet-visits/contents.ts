/*
 * Gives the names of the outlet visits' screens and sheet their components, and hands over the
 * sagas as workers. The getters return components that are imported above, so they defer nothing
 * themselves; what loads late is this module as a whole, through the dynamic import in index.ts.
 */
import type { Contents } from '@/core/store/feature';

import MultilineTextPickerSheet from './components/MultilineTextPickerSheet';
import type { OutletVisitsRoutes } from './routes';
import { roviaSagas } from './sagas';
import CreateAndChangeScheduleContainer from './screens/CreateAndChangeScheduleContainer';
import RoviaContainer from './screens/RoviaContainer';
import RoviaDetailBookedContainer from './screens/RoviaDetailBookedContainer';
import RoviaLandingPage from './screens/RoviaLandingPage';

const contents: Contents<OutletVisitsRoutes> = {
  workers: roviaSagas,
  screens: {
    RoviaLandingPage: () => RoviaLandingPage,
    RoviaContainer: () => RoviaContainer,
    CreateAndChangeScheduleContainer: () => CreateAndChangeScheduleContainer,
    RoviaDetailBookedContainer: () => RoviaDetailBookedContainer,
  },
  sheets: { MULTILINE_TEXT_PICKER: () => MultilineTextPickerSheet },
};

export default contents;
