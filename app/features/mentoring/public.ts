export { requestMentorSpotlight } from './actions';
export { MentorCard } from './components/MentorCard';
export * from './routes';
export type { MentorSummary } from './types';
