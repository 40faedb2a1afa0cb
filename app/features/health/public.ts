import { lazyComponent } from '@/components/loading/lazy-component';

export * from './routes';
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
export {
  covidTestSelector,
  dailyHealthSelector,
  isCallTreeSelector,
  workingStatusSelector,
} from './selectors';
export { useWorkPlaces } from './use-work-places';

export const HealthDashboardTabBar = lazyComponent(
  () => import('./components/HealthDashboardTabBar'),
);
