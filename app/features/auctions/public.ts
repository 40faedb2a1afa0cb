export { requestAuction } from './actions';
export { LABEL_TYPES } from './labels';
export * from './routes';
