export { requestFamilyMembers, requestLastFamilyUpdate } from './actions';
export * from './routes';
export type { AppValue, ListedCovidCase } from './types';
