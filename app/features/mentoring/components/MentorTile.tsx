import { navigateToStudentViewMentorProfile } from '@/core/navigation/destinations';

import type { MentorSummary } from '../types';
import { MentorCard } from './MentorCard';

/** A small card of a mentor. A tap opens the profile. */
export const MentorTile = ({ id, userId, name, expertises, sessions }: MentorSummary) => (
  <MentorCard
    userID={userId}
    mentorName={name}
    expertises={expertises}
    sessionCount={sessions}
    onPress={() => navigateToStudentViewMentorProfile({ isStudent: true, mentorID: id })}
  />
);
