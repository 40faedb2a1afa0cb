/*
 * Offers the parts of mentoring meant for other features.
 */
import { lazyComponent } from '@/components/loading/lazy-component';

import { ProfilePlaceholder } from './components/ProfilePlaceholder';

export { requestMentorSpotlight } from './actions';
export { MentorTile } from './components/MentorTile';
export type { MentorSummary } from './types';

/**
 * Loaded through a dynamic import, with `ProfilePlaceholder` to fill its place.
 */
export const UserProfileCard = lazyComponent(
  () => import('./components/UserProfileCard'),
  ProfilePlaceholder,
);
