export { requestUserPoint } from './actions';
