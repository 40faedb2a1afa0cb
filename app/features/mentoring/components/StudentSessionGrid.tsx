import { GridInfiniteList } from '@/components/lists/GridInfiniteList';
import { useList } from '@/core/loaded';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { requestStudentSessionListActive, requestStudentSessionListFinished } from '../actions';
import type { MentoringSession } from '../types';
import { SessionCard } from './SessionCard';

const lists = {
  upcoming: requestStudentSessionListActive,
  finished: requestStudentSessionListFinished,
};

const renderSession = (session: MentoringSession) => <SessionCard session={session} />;

/** What the user is enrolled in, or has been. */
export function StudentSessionGrid({ status }: { status: keyof typeof lists }) {
  const t = useTexts();
  return (
    <GridInfiniteList
      {...useList(lists[status])}
      renderRow={renderSession}
      emptyPicture={Images.illustration.news_articles.empty_list}
      emptyText={t(`coaching_and_mentoring.student_profile.empty_${status}_sessions`)}
    />
  );
}
