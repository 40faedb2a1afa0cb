export { navigateToChallenge } from './routes';
