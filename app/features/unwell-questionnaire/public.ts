export { getSubmittedUnwellData } from './actions';
export * from './routes';
