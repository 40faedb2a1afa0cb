export { LABEL_TYPES } from './labels';
