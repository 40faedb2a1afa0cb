export { getSubmittedUnwellData } from './actions';
