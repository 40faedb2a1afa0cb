/*
 * Lists the mentors found for a keyword and lets the user search again on the same page. The
 * keyword moves from the route into state, from there into the request and the search field, and a
 * new search only has to set it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Screen } from '@/components/layout/Screen';
import { GridInfiniteList } from '@/components/lists/GridInfiniteList';
import { useList } from '@/core/loading/loaded';
import type { ScreenProps } from '@/core/navigation/navigation';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { requestSearchMentor } from '../actions';
import { FoundCount } from '../components/FoundCount';
import { MentorTile } from '../components/MentorTile';
import { SearchHeader } from '../components/SearchHeader';
import type { MentorSummary } from '../types';

/**
 * The wrapper with `flex: 1` lets a tile fill the width of its grid cell. `styles` is defined
 * further down, which works because this function first runs when a row is drawn.
 */
const renderMentor = (mentor: MentorSummary) => (
  <View style={styles.mentor}>
    <MentorTile {...mentor} />
  </View>
);

export default function SearchForMentorContainer({
  route,
}: ScreenProps<'SearchForMentorContainer'>) {
  const t = useTexts();
  // The route gives the first keyword only. `useState` ignores its argument on later renders, so a
  // new search is not overwritten by the old parameter.
  const [keyword, setKeyword] = useState(route.params.searchKey);
  const found = useList(requestSearchMentor, { keyword }, { reload: 'always' });
  // The count appears once there is at least one row. While `rows` is undefined or empty there is
  // no header, and the empty text stands alone.
  return (
    <Screen title={t('coaching_and_mentoring.search_mentor.title')}>
      <SearchHeader keyword={keyword} onSearch={setKeyword} />
      <GridInfiniteList
        {...found}
        header={found.rows?.length ? <FoundCount rows={found.rows} /> : undefined}
        renderRow={renderMentor}
        emptyPicture={Images.illustration.coaching_and_mentoring.empty_list}
        emptyText={t('coaching_and_mentoring.session_search.empty_mentor')}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ mentor: { flex: 1 } });
