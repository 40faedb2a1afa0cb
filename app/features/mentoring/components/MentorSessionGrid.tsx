/*
 * Passes the state of a session list on to the grid and adds the cards and the picture and words
 * for an empty list.
 */
import { GridInfiniteList } from '@/components/lists/GridInfiniteList';
import type { ListProps } from '@/components/lists/List';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import type { MentoringSession } from '../types';
import { SessionCard } from './SessionCard';

/**
 * The two omitted props are set below, so callers cannot pass them.
 */
interface Props extends Omit<ListProps<MentoringSession>, 'renderRow' | 'emptyText'> {
  status: 'active' | 'finished';
}

/**
 * Defined outside the component, so the grid gets the same function on every render.
 */
const renderSession = (session: MentoringSession) => <SessionCard isMentor session={session} />;

/** The user's sessions as a mentor, current or past. */
export function MentorSessionGrid({ status, ...sessions }: Props) {
  const t = useTexts();
  // Spread after `sessions`, so these values win. Only the active list has a title besides its
  // text.
  const empty =
    status === 'active'
      ? {
          emptyPicture: Images.illustration.coaching_and_mentoring.start_session,
          emptyTitle: t('coaching_and_mentoring.mentor_program.start_session_empty_heading'),
          emptyText: t('coaching_and_mentoring.mentor_program.start_session_empty_heading_sub'),
        }
      : {
          emptyPicture: Images.illustration.news_articles.empty_list,
          emptyText: t('coaching_and_mentoring.mentor_program.empty_finishes_sessions'),
        };
  return <GridInfiniteList {...sessions} {...empty} renderRow={renderSession} />;
}
