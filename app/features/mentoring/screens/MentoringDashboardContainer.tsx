/*
 * Shows the sessions in a grid, below a header with the spotlight mentors and the categories to
 * choose from. The chosen topic is the only state kept here. It becomes the `category` in the
 * request for sessions, so choosing another one changes the list without further calls.
 */
import { useState } from 'react';

import { Screen } from '@/components/layout/Screen';
import { GridInfiniteList } from '@/components/lists/GridInfiniteList';
import { useScreenTag } from '@/core/analytics';
import { useList } from '@/core/loading/loaded';
import { navigateToHome } from '@/core/navigation/destinations';
import { isFormOpen } from '@/core/navigation/forms';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useThisScreen } from '@/core/navigation/this-screen';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import {
  requestClassCategories,
  requestDashboardSessions,
  requestMentorSpotlight,
} from '../actions';
import { DashboardHeader } from '../components/DashboardHeader';
import { SessionCard } from '../components/SessionCard';
import { MENTORING_DASHBOARD_ALL, type MentoringSession, type SessionCategory } from '../types';

const renderSession = (session: MentoringSession) => <SessionCard session={session} />;

export default function MentoringDashboardContainer({
  route,
}: ScreenProps<'MentoringDashboardContainer'>) {
  const t = useTexts();
  const { close } = useThisScreen();
  // Undefined until the user picks a category, and again after a pull.
  const [topic, setTopic] = useState<SessionCategory>();
  // The entry for all categories has an id of its own, which must not be sent as a filter. It
  // gives `undefined`, just like no choice, while a topic with the id "c1" gives "c1".
  const category = topic?.id === MENTORING_DASHBOARD_ALL ? undefined : topic?.id;
  const mentors = useList(requestMentorSpotlight, {}, { reload: 'always' });
  // Unlike the two lists around it, this one is not asked to reload each time. `reload` below also
  // leaves it alone unless it has failed.
  const categories = useList(requestClassCategories);
  const sessions = useList(requestDashboardSessions, { category }, { reload: 'always' });
  useScreenTag('Coaching and Mentoring Dashboard');

  // With rows on show and "c1" chosen, the topic is cleared and the changed `category` brings the
  // other list, so a call to `onReload` would be one too many. With the entry for all chosen,
  // `category` is undefined before and after, nothing changes by itself, and `onReload` has to be
  // called.
  const reload = () => {
    mentors.onReload();
    if (categories.progress === 'failed') categories.onReload();
    // A pull shows all categories again. Without any rows it is a retry, which keeps the chosen one.
    if (sessions.rows) setTopic(undefined);
    // Leaving a category loads the other list by itself.
    if (!sessions.rows || !category) sessions.onReload();
  };

  // The way home would close a form that the notification has covered.
  const leadHome = () => (isFormOpen() ? close() : navigateToHome());

  // In the grid, `onReload` must stay after the spread. It replaces the list's own function, which
  // belongs to the sessions and knows nothing of the mentors, the categories or the topic.
  return (
    <Screen
      backKeyLeaves
      title={t('coaching_and_mentoring.dashboard.title')}
      onBack={route.params?.fromNotification ? leadHome : undefined}
    >
      <GridInfiniteList
        {...sessions}
        onReload={reload}
        header={
          <DashboardHeader
            mentors={mentors}
            categories={categories.rows}
            topic={topic}
            onSelectTopic={setTopic}
          />
        }
        renderRow={renderSession}
        emptyPicture={Images.illustration.coaching_and_mentoring.not_mentor}
        emptyText={t('coaching_and_mentoring.dashboard.no_sessions')}
      />
    </Screen>
  );
}
