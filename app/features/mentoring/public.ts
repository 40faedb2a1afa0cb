import { lazyComponent } from '@/components/lazy-component';

export { requestMentorSpotlight } from './actions';
export * from './routes';
export type { MentorSummary } from './types';

export const MentorCard = lazyComponent(() => import('./components/MentorCard'));
