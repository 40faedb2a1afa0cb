export { requestFamilyMembers, requestLastFamilyUpdate } from './actions';
export type { AppValue, ListedCovidCase } from './types';
