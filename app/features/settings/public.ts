export { navigateToSettings } from './routes';
