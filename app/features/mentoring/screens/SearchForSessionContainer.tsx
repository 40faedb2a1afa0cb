/*
 * Lists the sessions found for a keyword, with a field above the grid for the next search. The
 * page owns the keyword: the route supplies the first one, `SearchHeader` replaces it, and the
 * request follows whatever it is now.
 */
import { useState } from 'react';

import { Screen } from '@/components/layout/Screen';
import { GridInfiniteList } from '@/components/lists/GridInfiniteList';
import { useList } from '@/core/loading/loaded';
import type { ScreenProps } from '@/core/navigation/navigation';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { requestSearchResults } from '../actions';
import { FoundCount } from '../components/FoundCount';
import { SearchHeader } from '../components/SearchHeader';
import { SessionCard } from '../components/SessionCard';
import type { MentoringSession } from '../types';

/**
 * Cards are drawn without `isMentor`, as for somebody who looks for a session to attend.
 */
const renderSession = (session: MentoringSession) => <SessionCard session={session} />;

export default function SearchForSessionContainer({
  route,
}: ScreenProps<'SearchForSessionContainer'>) {
  const t = useTexts();
  // Searching again stays on this page and leaves the route's `searchKey` as it was, so Back goes
  // past all the searches made here in one step.
  const [keyword, setKeyword] = useState(route.params.searchKey);
  const found = useList(requestSearchResults, { keyword }, { reload: 'always' });
  // `found.rows?.length` covers both a list that has not arrived and one without hits. In either
  // case the ternary gives `undefined`, not a count of 0.
  return (
    <Screen title={t('coaching_and_mentoring.search_sessions.title')}>
      <SearchHeader keyword={keyword} onSearch={setKeyword} />
      <GridInfiniteList
        {...found}
        header={found.rows?.length ? <FoundCount rows={found.rows} /> : undefined}
        renderRow={renderSession}
        emptyPicture={Images.illustration.coaching_and_mentoring.empty_list}
        emptyText={t('coaching_and_mentoring.session_search.empty')}
      />
    </Screen>
  );
}
