export { requestLastFamilyUpdate } from './actions';
export * from './routes';
