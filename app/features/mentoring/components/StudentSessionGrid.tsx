/*
 * Draws the sessions of a student as a grid of cards, passing the list props of the caller
 * straight on.
 */
import { GridInfiniteList } from '@/components/lists/GridInfiniteList';
import type { ListProps } from '@/components/lists/List';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import type { MentoringSession } from '../types';
import { SessionCard } from './SessionCard';

interface Props extends Omit<ListProps<MentoringSession>, 'renderRow' | 'emptyText'> {
  /**
   * Part of a translation key: 'upcoming' reads `empty_upcoming_sessions`, so a new status needs
   * its own text.
   */
  status: 'upcoming' | 'finished';
}

/**
 * Defined outside the component so that it stays the same function between renders.
 */
const renderSession = (session: MentoringSession) => <SessionCard session={session} />;

/** The sessions that the user is or was enrolled in. */
export function StudentSessionGrid({ status, ...sessions }: Props) {
  const t = useTexts();
  return (
    <GridInfiniteList
      {...sessions}
      renderRow={renderSession}
      emptyPicture={Images.illustration.news_articles.empty_list}
      emptyText={t(`coaching_and_mentoring.student_profile.empty_${status}_sessions`)}
    />
  );
}
