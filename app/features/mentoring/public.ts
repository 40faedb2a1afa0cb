import { lazyComponent } from '@/components/loading/lazy-component';

import { ProfilePlaceholder } from './components/ProfilePlaceholder';

export { requestMentorSpotlight } from './actions';
export { MentorCard } from './components/MentorCard';
export type { MentorSummary } from './types';

export const UserProfileCard = lazyComponent(
  () => import('./components/UserProfileCard'),
  ProfilePlaceholder,
);
