import { lazyComponent } from '@/components/loading/lazy-component';

export { requestMentorSpotlight } from './actions';
export { MentorCard } from './components/MentorCard';
export * from './routes';
export type { MentorSummary } from './types';

export const UserProfileCard = lazyComponent(() => import('./components/UserProfileCard'));
