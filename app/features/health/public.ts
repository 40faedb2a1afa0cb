import { lazyComponent } from '@/components/loading/lazy-component';

export {
  getBeaconList,
  getErtType,
  getErtWorkPlaces,
  getSubmittedHealthData,
  getWorkingStatus,
  requestGetVaccineValidation,
  saveDailyHealthAssessment,
  submitQRData,
  submitWorkingStatus,
} from './actions';
export { coordinateText } from './coordinates';
export { openProtocols } from './protocols';
export { askToChangeStatus } from './status-question';
export {
  covidTestSelector,
  dailyHealthSelector,
  isCallTreeSelector,
  officeBeaconsSelector,
  workingStatusSelector,
} from './selectors';
export { useWorkPlaces } from './use-work-places';

export type { OfficeBeacon } from './types';

export const HealthDashboardTabBar = lazyComponent(
  () => import('./components/HealthDashboardTabBar'),
);
