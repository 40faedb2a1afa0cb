export { requestUserPoint } from './actions';
export * from './routes';
